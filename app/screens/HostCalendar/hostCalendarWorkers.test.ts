/*
 * Runs the calendar's sagas in a test store against a test server, and checks what the app
 * requests, what ends up in its state and what the server has stored. Tests dispatch the actions
 * that screens would, then wait for the state to settle. Through server.control they delay, hold,
 * fail or lose responses, which brings out the order in which requests and answers cross. The
 * server is shared, so tests set the data they rely on and reset its controls, while each starts a
 * new store.
 */
import { TZDate } from '@date-fns/tz'
import { waitFor } from '@testing-library/dom'
import { ToastSubject$ } from 'app/components/toasts/toast'
import { reports } from 'app/platform/reports/reports'
import { selectHostBookings } from 'app/records/bookings/bookingsSelectors'
import { formOpened, formEdited } from 'app/services/forms/formsSlice'
import { startTestServer } from 'app/services/startTestServer'
import { postContextToState } from 'app/session/userSlice'
import { startTestStore } from 'app/store/startTestStore'
import { forAllTests } from 'server/forAllTests'
import { selectCronofyCals, selectIsExternalCalSynced } from './connectCalendarSelectors'
import {
  disconnectSyncedCal,
  initCalSelection,
  startCalendarRefreshPolling,
  syncCalendar,
} from './connectCalendarSlice'
import { getSpaceBufferTime, saveSpaceBufferTime } from './hostCalendarEventsSlice'
import {
  selectBufferTimeEvent,
  selectChosenSpace,
  selectEvents,
  selectLoadedMonths,
} from './hostCalendarSelectors'
import {
  deleteCalendarEventRequest,
  getCalendarEventsRequest,
  getSpacesRequest,
  handleHostCalDateSelected,
  postCalendarEventRequest,
  postChoseSpace,
  setActiveMonthYear,
} from './hostCalendarSlice'
import { bufferTimeSagas, calendarSyncSagas, hostCalendarSagas } from './hostCalendarState'

const server = forAllTests(startTestServer)

/**
 * Enough for tests of the calendar itself. Those about the buffer time or external calendars add
 * the other lists of sagas on their own.
 */
const startStore = () => startTestStore(hostCalendarSagas)

/** Six bookings of one space, on the days from the 10th to the 15th of a month that has no others. */
function fillMonth() {
  const [booking] = server.state.bookings
  const { listing, start } = booking
  // The month counts from 1 here, as in the app's requests, so the date below takes one off. March
  // of the year after the first booking gives a month of its own.
  const [year, month] = [start.getFullYear() + 1, 3]
  server.state.bookings = [10, 11, 12, 13, 14, 15].map((day) => ({
    ...booking,
    id: `on-${day}`,
    start: new TZDate(year, month - 1, day, 12, listing.metro.timezone),
  }))
  // Clears the record of received requests as well, so requestedIds begins empty.
  server.control.reset()
  return { listing, year, month, lastDay: { dateString: `${year}-03-15`, day: 15 } }
}

/** The ids of the bookings that the app has requested, in order. */
const requestedIds = () =>
  server.control.received('/v1/bundles/bookings-inbox/').map(({ path }) => path.split('/').at(-1))

test('the bookings of a month load once scrolling has stopped, or a day is opened', async () => {
  const { listing, year, month, lastDay } = fillMonth()
  await server.signIn(listing.ownerId)
  const { dispatch, getState } = startStore()
  // The space has to be chosen before its months are requested, since events are kept for the
  // chosen space.
  dispatch(postChoseSpace({ spaceId: `space-${listing.id}` }))
  dispatch(setActiveMonthYear({ month, year }))
  dispatch(getCalendarEventsRequest({ preload: true }))
  // One booking a day on six days makes six keys.
  await waitFor(() => expect(Object.keys(selectEvents(getState()))).toHaveLength(6))

  const known = () => Object.keys(selectHostBookings(getState()))
  // Opens the last of the six days, so that its booking being requested first can't come from the
  // order of the dates.
  dispatch(handleHostCalDateSelected(lastDay))
  await waitFor(() => expect(known()).toHaveLength(6))
  expect(requestedIds()[0]).toBe('on-15')

  // They aren't requested again when the host comes back.
  const before = requestedIds()
  dispatch(getCalendarEventsRequest({ preload: true }))
  // A request that should not happen can't be waited for, so this leaves time for the delayed load
  // that follows scrolling.
  await new Promise((resolve) => setTimeout(resolve, 1300))
  expect(requestedIds()).toEqual(before)
})

test('the bookings of a day that is opened while its month is loading load after the month', async () => {
  const { listing, year, month, lastDay } = fillMonth()
  await server.signIn(listing.ownerId)
  const { dispatch } = startStore()
  dispatch(postChoseSpace({ spaceId: `space-${listing.id}` }))
  dispatch(setActiveMonthYear({ month, year }))
  dispatch(getCalendarEventsRequest({ preload: true }))
  // Dispatched in the same tick as the request for the month, so the day has no known events yet.
  // The worker has to hold on until the month is there; otherwise it would find nothing to load.
  dispatch(handleHostCalDateSelected(lastDay))
  await waitFor(() => expect(requestedIds()).not.toEqual([]))
  expect(requestedIds()[0]).toBe('on-15')
})

test('after a failed load, the same months are requested again, and no further one', async () => {
  const [{ listing }] = server.state.bookings
  const path = '/v1/calendar/events/space/'
  await server.signIn(listing.ownerId)
  const { dispatch, getState } = startStore()
  dispatch(postChoseSpace({ spaceId: `space-${listing.id}` }))
  // A month is requested with the one before it and the two after, so 5 gives 4 to 7. After the
  // failure the second step asks for the same four. Month 6 would then reach to 8, but after
  // failures nothing beyond the months already tried is requested.
  const steps: [month: number, requested: number[]][] = [
    [5, [4, 5, 6, 7]],
    [5, [4, 5, 6, 7]],
    [6, [5, 6, 7]],
  ]
  for (const [month, requested] of steps) {
    server.control.reset()
    server.control.failNext(path, 400, 9)
    // Failures add up, repeated months included: the expected lengths are 4, then 8, then 11.
    const failed = getState().hostCalendar.failedMonths.length + requested.length
    dispatch(getCalendarEventsRequest({ month, year: 2040, preload: true }))
    await waitFor(() => expect(getState().hostCalendar.failedMonths).toHaveLength(failed))
    // Gives an unwanted further request time to arrive before the months are compared.
    await new Promise((resolve) => setTimeout(resolve, 100))
    // On a busy machine, requests of the test before may still arrive.
    const received = server.control
      .received(path)
      .filter(({ query }) => Number(query.year) === 2040)
    const months = received.map(({ query }) => Number(query.month))
    // Without a comparator the numbers are sorted as text, which works as long as the months have
    // one digit.
    expect(months.toSorted()).toEqual(requested)
  }
  // Drops the failures that weren't used up, so they don't hit the next test.
  server.control.reset()
})

test('a blocked time shows in all its months, and can be deleted, even if another device was quicker', async () => {
  const [{ listing }] = server.state.bookings
  const spaceId = `space-${listing.id}`
  // Starts without blocks, so the one created below is the only one that the server holds.
  server.state.calendarBlocks = []
  await server.signIn(listing.ownerId)
  const { dispatch, getState } = startStore()
  const blockedDays = () => Object.keys(selectEvents(getState()))
  dispatch(postContextToState({ credentials: { ssoId: listing.ownerId } }))
  dispatch(postChoseSpace({ spaceId }))
  dispatch(getSpacesRequest())
  // The request after it names no month and therefore loads around this one.
  dispatch(setActiveMonthYear({ month: 3, year: 2040 }))
  dispatch(getCalendarEventsRequest({ preload: true }))
  // The end of the month before may be in view.
  const months = ['2-2040', '3-2040', '4-2040', '5-2040']
  await waitFor(() => expect(selectLoadedMonths(getState()).toSorted()).toEqual(months))

  // Date counts months from 0, so this runs from 30 March to 2 May.
  const [start, end] = [+new Date(2040, 2, 30), +new Date(2040, 4, 2)]
  const block = { form: 'calendarBlock/1', title: 'Holidays', allDay: true, spaceId } as const
  dispatch(postCalendarEventRequest({ ...block, start, end }))
  // Both ends count: 2 days in March, 30 in April and 2 in May make 34. The days must appear in
  // three loaded months from a single request.
  await waitFor(() => expect(blockedDays()).toHaveLength(34))

  // One group id stands for the whole block, so deleting by it has to clear the days in every
  // month.
  const [{ groupId: eventId }] = server.state.calendarBlocks
  // Emptying the list plays the other device. The deletion then finds nothing on the server, which
  // the app has to treat as done and not as an error.
  server.state.calendarBlocks = []
  dispatch(deleteCalendarEventRequest({ eventId }))
  await waitFor(() =>
    expect(getState().hostCalendar.deleteCalendarEvent.message).toBe('Event deleted.'),
  )
  expect(blockedDays()).toEqual([])
})

test('a block whose response is lost is created once, in the space that it was meant for', async () => {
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
  // A link opens the calendar of another space while the form is open.
  dispatch(postChoseSpace({ spaceId: 'another' }))

  // The space is passed along with the form's values, so the block belongs to the listing's space
  // even though the calendar now shows another.
  const blockTime = (month = 3) => {
    const [start, end] = [9, 11].map((hour) => +new Date(2040, month - 1, 15, hour))
    dispatch(
      postCalendarEventRequest({ form: 'calendarBlock/1', title: 'Painting', start, end, spaceId }),
    )
  }
  const getMessage = () => getState().hostCalendar.postCalendarEvent.message
  // The first attempt is refused and creates nothing, so its message is an error and trying again
  // is right.
  server.control.failNext('POST /v1/calendar/events', 500)
  blockTime()
  await waitFor(() => expect(getMessage()).not.toBe(''))
  expect(server.state.calendarBlocks).toEqual([])
  // Here the server does create the block, and the answer is lost on the way back. The app has to
  // find out that the block exists, as sending it again would create a second one.
  server.control.rewrite('POST /v1/calendar/events', () => {
    throw new Error('Lost')
  })
  blockTime()
  await waitFor(() => expect(getMessage()).toBe('Event added.'))
  expect(server.state.calendarBlocks).toMatchObject([{ spaceId }])
  // The month of this one hasn't been loaded.
  blockTime(5)
  await waitFor(() => expect(getMessage()).toBe('Event added.'))
  // One block in March and one in May: neither lost response has led to a duplicate.
  expect(server.state.calendarBlocks).toHaveLength(2)
})

test('a stale response for one space, or one visit, leaves the next as it is', async () => {
  const [{ listing }] = server.state.bookings
  const spaceId = `space-${listing.id}`
  const waitForResponses = () => new Promise((resolve) => setTimeout(resolve, 300))
  await server.signIn(listing.ownerId)
  const { dispatch, getState } = startTestStore([...hostCalendarSagas, ...bufferTimeSagas])
  // Half of the 300 milliseconds that waitForResponses allows, so a late answer has arrived by the
  // time the state is checked.
  server.control.delay('/v1/calendar', 150)
  dispatch(postChoseSpace({ spaceId }))
  dispatch(getCalendarEventsRequest({ month: 3, year: 2040 }))
  // The space changes while the request for the first is still under way.
  dispatch(postChoseSpace({ spaceId: 'another' }))
  await waitForResponses()
  expect(getState().hostCalendar.events).toEqual({})
  // The dropped response must not count as a failure of the new space's month either.
  expect(getState().hostCalendar.failedMonths).toEqual([])

  // The first request for a month fails after the second one has succeeded.
  server.control.reset()
  dispatch(postChoseSpace({ spaceId }))
  // Holds back the first request and returns the function that lets it go on.
  const failFirst = server.control.holdRequests('/v1/calendar/events', 1)
  const load = () => dispatch(getCalendarEventsRequest({ month: 3, year: 2040 }))
  load()
  await waitFor(() => expect(server.control.received('/v1/calendar/events')).toHaveLength(1))
  load()
  await waitFor(() => expect(selectLoadedMonths(getState())).toEqual(['3-2040']))
  // Set only after the second request has succeeded, so that the failure meets the held one on its
  // release.
  server.control.failNext('/v1/calendar/events', 400)
  failFirst()
  await waitForResponses()
  // The month has been loaded by the newer request, so the older one's failure must not mark it as
  // failed.
  expect(getState().hostCalendar.failedMonths).toEqual([])

  const bufferTime = () => selectBufferTimeEvent(getState())
  dispatch(postChoseSpace({ spaceId }))
  dispatch(getSpaceBufferTime({ spaceId }))
  await waitFor(() => expect(bufferTime().selectedBufferTime).toBe(0))
  dispatch(getSpaceBufferTime({ spaceId: 'another' }))
  // Checked without waiting: the value of the previous space has to vanish with the request
  // itself, before any answer.
  expect(bufferTime()).toEqual({ selectedBufferTime: null, isLoading: true })
  server.control.reset()

  // The host opens the screen again while the save is pending.
  dispatch(formOpened({ key: `bufferTime/${spaceId}`, visit: 'second' }))
  const save = server.control.holdRequests('PUT /v1/calendar/buffertimes')
  // Does what the form does: the edit is recorded under the form's key, and then the save is sent.
  const choose = (minutes: number) => {
    dispatch(formEdited({ key: `bufferTime/${spaceId}`, values: { minutes } }))
    dispatch(saveSpaceBufferTime({ spaceId, minutes }))
  }
  choose(120)
  // Reads while the save is held, so the server still answers with the old value of 0. Once the
  // save is through, its 120 has to replace that.
  dispatch(getSpaceBufferTime({ spaceId }))
  await waitFor(() => expect(bufferTime().selectedBufferTime).toBe(0))
  save()
  await waitFor(() => expect(bufferTime().selectedBufferTime).toBe(120))

  // The save reaches the server but its answer is lost, and the chosen 30 must still end up as the
  // value.
  server.control.rewrite('PUT /v1/calendar/buffertimes', () => {
    throw new Error('Lost')
  })
  choose(30)
  await waitFor(() => expect(bufferTime().selectedBufferTime).toBe(30))
})

test('the buffer time loads the spaces first if the calendar has failed to', async () => {
  const { ownerId } = server.state.bookings[0].listing
  await server.signIn(ownerId)
  const { dispatch, getState } = startTestStore([...hostCalendarSagas, ...bufferTimeSagas])
  dispatch(postContextToState({ credentials: { ssoId: ownerId } }))
  const isLoading = () => selectBufferTimeEvent(getState()).isLoading
  // Makes the loading of the spaces fail once, so the first request for the buffer time can't get
  // any further.
  server.control.failNext('/v1/spaces/owner/', 400)
  dispatch(getSpaceBufferTime({ spaceId: '' }))
  expect(isLoading()).toBe(true)
  // Loading has to end on the failure too, or the screen would wait forever.
  await waitFor(() => expect(isLoading()).toBe(false))
  dispatch(getSpaceBufferTime({ spaceId: '' }))
  await waitFor(() => expect(selectChosenSpace(getState())).not.toBe(''))
  // The spaces have just arrived and one is chosen, but the buffer time itself is still to come,
  // so loading must not have ended in between.
  expect(isLoading()).toBe(true)
})

test('the result of connecting an external calendar shows on any screen', async () => {
  const [{ listing }] = server.state.bookings
  const spaceId = `space-${listing.id}`
  await server.signIn(listing.ownerId)
  const { dispatch, getState } = startTestStore([...hostCalendarSagas, ...calendarSyncSagas])
  // Collects the types of the toasts in order, so that one too many is noticed as well as one
  // missing.
  const toasts: (string | undefined)[] = []
  const stopToasts = ToastSubject$.subscribe((toast) => toasts.push(toast?.type))
  dispatch(postChoseSpace({ spaceId }))
  dispatch(initCalSelection({ spaceId, authCode: `code-${spaceId}` }))
  await waitFor(() => expect(selectCronofyCals(getState())).toHaveLength(2))
  const connect = () => dispatch(syncCalendar({ spaceId, selectedCalId: 'calendar-home' }))

  // The first attempt fails and must leave the calendar unsynced; the second goes through with the
  // same selection.
  server.control.failNext('/v1/calendar/cronofy')
  connect()
  await waitFor(() => expect(toasts).toEqual(['danger']))
  expect(selectIsExternalCalSynced(getState())).toBe(false)
  connect()
  await waitFor(() => expect(toasts).toEqual(['danger', 'success']))
  expect(selectIsExternalCalSynced(getState())).toBe(true)
  // The entries of the external calendar load without another visit.
  await waitFor(() => expect(selectLoadedMonths(getState())).not.toEqual([]))

  // The server applies the changes, but the responses are lost.
  server.control.rewrite('PUT /v1/calendar/cronofy', () => {
    // Throws in place of the response, for the disconnection as well as for the connection after
    // it.
    throw new Error('Lost')
  })
  dispatch(disconnectSyncedCal({ spaceId }))
  await waitFor(() => expect(selectIsExternalCalSynced(getState())).toBe(false))
  // Disconnecting discards the earlier selection, so the calendars are loaded anew before
  // connecting again.
  dispatch(initCalSelection({ spaceId, authCode: `code-${spaceId}` }))
  await waitFor(() => expect(selectCronofyCals(getState())).toHaveLength(2))
  connect()
  await waitFor(() => expect(selectIsExternalCalSynced(getState())).toBe(true))
  // The lost responses have caused no error toast, and the disconnection has added none of its
  // own. The three entries belong to the three attempts to connect.
  expect(toasts).toEqual(['danger', 'success', 'success'])
  stopToasts()

  // Another device disconnects it, which sends no event from this one.
  server.control.reset()
  // Removed directly on the server, so the app can learn of it only by polling.
  server.state.externalCalendars.delete(spaceId)
  dispatch(startCalendarRefreshPolling({ spaceId }))
  await waitFor(() => expect(selectIsExternalCalSynced(getState())).toBe(false))
  const disconnections = reports.analytics.filter(({ name }) => name === 'calendar sync disconnect')
  // The one event comes from the host's own disconnection earlier in the test; the change found by
  // polling adds none.
  expect(disconnections).toHaveLength(1)
})
