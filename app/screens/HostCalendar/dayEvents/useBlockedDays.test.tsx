/*
 * Runs `useBlockedDays` with a test server and a store that has the calendar's sagas. Each case
 * puts blocks on the server, loads May 2040 and then waits until the hook, which requests further
 * months by itself, returns the expected texts. Finally it compares the requests for events with
 * one another.
 */
import { renderHook, waitFor } from '@testing-library/react'
import type { PropsWithChildren } from 'react'
import { Provider } from 'react-redux'
import {
  getCalendarEventsRequest,
  postChoseSpace,
} from 'app/screens/HostCalendar/hostCalendarSlice'
import { hostCalendarSagas } from 'app/screens/HostCalendar/hostCalendarState'
import { startTestServer } from 'app/services/startTestServer'
import { startTestStore } from 'app/store/startTestStore'
import { forAllTests } from 'server/forAllTests'
import { useBlockedDays } from './useBlockedDays'

const server = forAllTests(startTestServer)

// Each row holds periods, given as a first and a last day that both belong to the block, and the
// expected text. A date without `y` is in 2040. In the last row the run around May 14 has two of
// the group's four days, so the text is empty.
test.each([
  [
    [
      [
        { m: 5, d: 14 },
        { m: 5, d: 14 },
      ],
    ],
    '',
  ],
  [
    [
      [
        { m: 5, d: 14 },
        { m: 5, d: 20 },
      ],
    ],
    'May 14 - May 20',
  ],
  // The other months are loaded for this.
  [
    [
      [
        { m: 3, d: 30 },
        { m: 7, d: 1 },
      ],
    ],
    'Mar 30 - Jul 1',
  ],
  [
    [
      [
        { m: 5, d: 14 },
        { y: 2041, m: 1, d: 2 },
      ],
    ],
    'May 14, 2040 - Jan 2, 2041',
  ],
  // A repeated entry: the days between stay free.
  [
    [7, 14].map((d) => [
      { m: 5, d },
      { m: 5, d: d + 1 },
    ]),
    '',
  ],
])('blocks on %j are described as "%s", and no month is loaded twice', async (periods, text) => {
  const [{ listing }] = server.state.bookings
  const spaceId = `space-${listing.id}`
  // Two groups with the same periods lack the same months, so a request made per group would show
  // up as a repeated query.
  const groupIds = ['holidays', 'repairs']
  server.state.calendarBlocks = periods.flatMap((period) => {
    const [start, end] = period.map((date) => ({ date: { y: 2040, ...date } }))
    return groupIds.map((groupId) => ({ groupId, spaceId, summary: '', allDay: true, start, end }))
  })
  await server.signIn(listing.ownerId)
  const store = startTestStore(hostCalendarSagas)
  store.dispatch(postChoseSpace({ spaceId }))
  store.dispatch(getCalendarEventsRequest({ month: 5, year: 2040 }))
  const getMonth = () => store.getState().hostCalendar.events['5-2040']
  await waitFor(() => expect(getMonth()).toBeDefined())
  const day = '2040-05-14'
  const { result } = renderHook(() => useBlockedDays(day, getMonth()[day].events), {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  })
  await waitFor(() => expect(result.current).toEqual({ holidays: text, repairs: text }))
  // The set keeps one copy of equal queries, so its size matches the count only if none was sent
  // twice.
  const requests = server.control.received('/v1/calendar/events').map(({ query }) => query)
  expect(new Set(requests.map((query) => JSON.stringify(query))).size).toBe(requests.length)
})
