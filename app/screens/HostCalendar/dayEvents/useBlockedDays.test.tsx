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

test.each([
  [{ m: 5, d: 14 }, { m: 5, d: 14 }, ''],
  [{ m: 5, d: 14 }, { m: 5, d: 20 }, 'May 14 - May 20'],
  // The other months are loaded for this.
  [{ m: 3, d: 30 }, { m: 7, d: 1 }, 'Mar 30 - Jul 1'],
  [{ m: 5, d: 14 }, { y: 2041, m: 1, d: 2 }, 'May 14, 2040 - Jan 2, 2041'],
])('a block from %p to %p is described as "%s"', async (from, until, text) => {
  const [{ listing }] = server.state.bookings
  const spaceId = `space-${listing.id}`
  const [start, end] = [from, until].map((date) => ({ date: { y: 2040, ...date } }))
  const block = { groupId: 'holidays', spaceId, summary: 'Holidays', allDay: true, start, end }
  server.state.calendarBlocks = [block]
  await server.signIn(listing.ownerId)
  const store = startTestStore(hostCalendarSagas)
  store.dispatch(postChoseSpace({ spaceId }))
  store.dispatch(getCalendarEventsRequest({ month: 5, year: 2040 }))
  const isLoaded = () => '5-2040' in store.getState().hostCalendar.events
  await waitFor(() => expect(isLoaded()).toBe(true))
  const { result } = renderHook(() => useBlockedDays(block.groupId), {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  })
  await waitFor(() => expect(result.current).toBe(text))
})
