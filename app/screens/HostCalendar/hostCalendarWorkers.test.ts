import { TZDate } from '@date-fns/tz'
import { waitFor } from '@testing-library/dom'
import { ToastSubject$ } from 'app/components/toasts/toast'
import { postContextToState } from 'app/session/userSlice'
import { selectHostBookings } from 'app/records/bookings/bookingsSelectors'
import { startTestServer } from 'app/services/startTestServer'
import { startTestStore } from 'app/store/startTestStore'
import {
  getSpaceBufferTime,
  resetBufferTime,
  saveSpaceBufferTime,
  setSelectedBufferTime,
} from './hostCalendarEventsSlice'
import { selectBufferTimeEvent, selectEvents } from './hostCalendarSelectors'
import {
  deleteCalendarEventRequest,
  getCalendarEventsRequest,
  getSpacesRequest,
  handleHostCalDateSelected,
  postCalendarEventRequest,
  postChoseSpace,
  setActiveMonthYear,
} from './hostCalendarSlice'
import { bufferTimeSagas, hostCalendarSagas } from './hostCalendarState'

let server: Awaited<ReturnType<typeof startTestServer>>
beforeAll(async () => {
  server = await startTestServer()
})
afterAll(() => server.close())

const startStore = () => startTestStore(hostCalendarSagas)

test('the bookings of a month wait for the scrolling to end, or for a day to be opened', async () => {
  const [booking] = server.state.bookings
  const [year, month] = [booking.start.getFullYear() + 1, 3]
  const { listing } = booking
  server.state.bookings = [10, 11, 12, 13, 14, 15].map((day) => ({
    ...booking,
    id: `on-${day}`,
    start: new TZDate(year, month - 1, day, 12, listing.metro.timezone),
  }))
  await server.signIn(listing.ownerId)
  const { dispatch, getState } = startStore()
  const asked = () =>
    server.control.received('/v1/bundles/bookings-inbox/').map(({ path }) => path.split('/').at(-1))

  dispatch(postChoseSpace({ spaceId: `space-${listing.id}` }))
  dispatch(setActiveMonthYear({ month, year }))
  dispatch(getCalendarEventsRequest({ preload: true }))
  await waitFor(() => expect(Object.keys(selectEvents(getState()))).toHaveLength(6))
  expect(asked()).toEqual([])

  const known = () => Object.keys(selectHostBookings(getState()))
  dispatch(handleHostCalDateSelected({ dateString: `${year}-03-15`, day: 15 }))
  await waitFor(() => expect(known()).toEqual(['on-15']), { timeout: 500 })
  await waitFor(() => expect(known()).toHaveLength(6), { timeout: 3000 })

  // Whoever comes back finds them there.
  const before = asked()
  dispatch(getCalendarEventsRequest({ preload: true }))
  await new Promise((resolve) => setTimeout(resolve, 1300))
  expect(asked()).toEqual(before)
})

test('the bookings of a day that is opened while its month loads come with the month', async () => {
  const [{ id, start, listing }] = server.state.bookings
  await server.signIn(listing.ownerId)
  const { dispatch, getState } = startStore()
  const [year, month, day] = [start.getFullYear(), start.getMonth() + 1, start.getDate()]
  dispatch(postChoseSpace({ spaceId: `space-${listing.id}` }))
  dispatch(setActiveMonthYear({ month, year }))
  server.control.delay('/v1/calendar/events', 200)
  server.control.delay('/v1/bundles', 200)
  dispatch(getCalendarEventsRequest({ preload: true }))
  const dateString = [year, month, day].map((part) => String(part).padStart(2, '0')).join('-')
  dispatch(handleHostCalDateSelected({ dateString, day }))
  await waitFor(() => expect(selectHostBookings(getState())).toHaveProperty([id]), { timeout: 900 })
  server.control.reset()
})

test('a blocked time leaves all its months, also when another device has deleted it', async () => {
  const [{ listing }] = server.state.bookings
  const spaceId = `space-${listing.id}`
  const block = {
    groupId: 'block-1',
    spaceId,
    summary: 'Holidays',
    allDay: true,
    start: { date: { y: 2040, m: 3, d: 30 } },
    end: { date: { y: 2040, m: 4, d: 2 } },
  }
  server.state.calendarBlocks = [block]
  await server.signIn(listing.ownerId)
  const { dispatch, getState } = startStore()
  const blockedDays = () => Object.keys(selectEvents(getState()))
  dispatch(postChoseSpace({ spaceId }))
  dispatch(setActiveMonthYear({ month: 3, year: 2040 }))
  dispatch(getCalendarEventsRequest({ preload: true }))
  await waitFor(() => expect(blockedDays()).toHaveLength(4))

  server.state.calendarBlocks = []
  dispatch(deleteCalendarEventRequest({ eventId: 'block-1' }))
  await waitFor(() =>
    expect(getState().hostCalendar.deleteCalendarEvent.message).toBe('Event deleted.'),
  )
  expect(blockedDays()).toEqual([])
})

test('a time whose answer alone was lost is blocked once', async () => {
  const [{ listing }] = server.state.bookings
  const spaceId = `space-${listing.id}`
  server.state.calendarBlocks = []
  await server.signIn(listing.ownerId)
  const { dispatch, getState } = startStore()
  dispatch(postContextToState({ credentials: { ssoId: listing.ownerId } }))
  dispatch(postChoseSpace({ spaceId }))
  dispatch(getSpacesRequest())
  dispatch(getCalendarEventsRequest({ month: 3, year: 2040 }))
  await waitFor(() => expect(getState().hostCalendar.spaces).not.toEqual([]))
  await waitFor(() => expect(getState().hostCalendar.events).toHaveProperty(['3-2040']))

  const [start, end] = [9, 11].map((hour) => +new Date(2040, 2, 15, hour))
  const blockTime = () =>
    dispatch(postCalendarEventRequest({ title: 'Painting', start, end, spaceId }))
  const told = () => getState().hostCalendar.postCalendarEvent.message
  server.control.failNext('/v1/calendar/events', 500)
  blockTime()
  await waitFor(() => expect(told()).not.toBe(''))
  expect(server.state.calendarBlocks).toEqual([])
  server.control.rewrite('/v1/calendar/events', (answer) => {
    if (server.control.requests.at(-1)?.method === 'POST') throw new Error('Lost')
    return answer
  })
  blockTime()
  await waitFor(() => expect(told()).toBe('Event added.'))
  expect(server.state.calendarBlocks).toHaveLength(1)
})

test('what comes late for one space, or one visit, leaves the next as it is', async () => {
  const [{ listing }] = server.state.bookings
  const spaceId = `space-${listing.id}`
  const answered = () => new Promise((resolve) => setTimeout(resolve, 300))
  await server.signIn(listing.ownerId)
  const { dispatch, getState } = startTestStore([...hostCalendarSagas, ...bufferTimeSagas])
  server.control.delay('/v1/calendar', 150)
  dispatch(postChoseSpace({ spaceId }))
  dispatch(getCalendarEventsRequest({ month: 3, year: 2040 }))
  dispatch(postChoseSpace({ spaceId: 'another' }))
  await answered()
  expect(getState().hostCalendar.events).toEqual({})
  expect(getState().hostCalendar.failedMonths).toEqual([])

  const bufferTime = () => selectBufferTimeEvent(getState())
  const unvisited = bufferTime()
  dispatch(postChoseSpace({ spaceId }))
  dispatch(getSpaceBufferTime({ spaceId }))
  dispatch(resetBufferTime())
  await answered()
  expect(bufferTime()).toEqual(unvisited)

  // Whoever has left hears of a failure all the same.
  const toasts: unknown[] = []
  const stopToasts = ToastSubject$.subscribe((toast) => toasts.push(toast?.content))
  for (const status of [200, 500]) {
    if (status === 500) server.control.failNext('/v1/calendar/buffertimes', status)
    dispatch(setSelectedBufferTime(30))
    dispatch(saveSpaceBufferTime())
    dispatch(resetBufferTime())
    await answered()
    expect(bufferTime()).toEqual(unvisited)
    expect(toasts).toHaveLength(status === 500 ? 1 : 0)
  }
  stopToasts()
  expect(server.state.bufferTimes.get(spaceId)).toBe(30)
  server.control.reset()
})
