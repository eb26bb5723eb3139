import { waitFor } from '@testing-library/dom'
import { ToastSubject$ } from 'app/components/toasts/toast'
import { runDeepLinkJob } from 'app/navigation/deepLinkJobs'
import { DeeplinkNavigationSubject$, type DeepLinkMessage } from 'app/navigation/deepLinkSubject'
import { clearReports, reports } from 'app/platform/reports/reports'
import { setDateSelected, setSelectedDay } from 'app/records/bookingInProgress/bookingCalendarSlice'
import {
  selectSelectedDate,
  selectTimersLoading,
} from 'app/records/bookingInProgress/newBookingSelectors'
import { bookingsApi } from 'app/records/bookings/bookingsRequests'
import {
  selectBooking,
  selectCalendar,
  selectSortedBookings,
} from 'app/records/bookings/bookingsSelectors'
import {
  clearBookingDatesForTheMonth,
  getBookingData,
  getBookingListsRequest,
  getBookingsListForMonthRequest,
  getBookingsListForYearRequest,
} from 'app/records/bookings/bookingsSlice'
import type { ChosenHours } from 'app/records/bookings/selectedDate'
import { setSession } from 'app/screens/Auth/authSlice'
import { EncryptedSession } from 'app/services/session/session'
import { startTestServer } from 'app/services/startTestServer'
import { recordOpened } from 'app/services/state/keptById'
import { startTestStore } from 'app/store/startTestStore'
import { forAllTests } from 'server/forAllTests'
import { bookingsWatchers, rsvpWatchers } from './bookingsState'
import { selectInvitation } from './rsvpSelectors'
import {
  getAllRSVPsRequest,
  getRSVPRequest,
  postRSVPIdle,
  postRSVPRequest,
  updateRsvpInviteRequest,
} from './rsvpSlice'

const server = forAllTests(startTestServer)

const createStore = () => startTestStore([...bookingsWatchers, ...rsvpWatchers])

const received = (path: string) => server.control.received(path)

test('a link to a booking loads it and opens its conversation, or returns an error', async () => {
  await server.signIn('guest-1')
  const { run, dispatch, getState } = createStore()
  let followed: DeepLinkMessage = {}
  const stop = DeeplinkNavigationSubject$.subscribe((message) => (followed = message))
  const follow = (bookingId: string) =>
    run(function* () {
      yield* runDeepLinkJob('getActiveBookingRequest', { bookingId, deeplink: true })
    }).toPromise()

  for (const id of ['booking-2', 'booking-4']) dispatch(recordOpened({ bookingId: id }))
  await follow('booking-4')
  expect(selectBooking(getState(), 'booking-4')).toBeTruthy()
  expect(followed).toEqual({ route: ['MessageChatScreen', { bookingId: 'booking-4' }] })

  await follow('booking-2')
  expect(followed).toEqual({
    route: [
      'StreamMessagesStack',
      {
        screen: 'MessageChatStreamScreen',
        params: { bookingId: 'booking-2' },
        channelId: 'channel-2',
      },
    ],
  })

  await follow('unknown')
  expect(followed).toEqual({ error: true, message: expect.stringContaining('no longer exists') })
  server.control.failNext('/v1/bundles', 400)
  await follow('booking-2')
  expect(followed).toEqual({ error: true })
  expect(selectBooking(getState(), 'booking-2')).toBeTruthy()
  stop()
})

test('the next page is appended to the first, and a reload replaces both', async () => {
  await server.signIn('guest-1')
  const { dispatch, getState } = createStore()
  const ids = () =>
    selectSortedBookings(getState(), 'past').map(({ details }) => details?.booking_id)
  const load = (offset: number) =>
    dispatch(getBookingListsRequest({ upcoming: false, offset, limit: 1 }))
  load(0)
  await waitFor(() => expect(ids()).toEqual(['booking-4']))
  load(1)
  await waitFor(() => expect(ids()).toEqual(['booking-4', 'booking-52']))
  expect(getState().bookings.lists.past.totalCount).toBe(2)

  load(0)
  await waitFor(() => expect(ids()).toEqual(['booking-4']))
})

test("the calendar gets a space's year and a day's available times", async () => {
  await server.signIn('guest-1')
  const { dispatch, getState } = createStore()
  const { listing, start } = server.state.bookings[0]
  const parentSpaceId = `space-${listing.id}`

  const year = new Date().getFullYear()
  const load = (spaceId: string, listingId: string) =>
    dispatch(getBookingsListForYearRequest({ spaceId, listingId, year }))
  load(parentSpaceId, listing.id)
  // The calendar of another space is opened and closed in between.
  load('space-10002', '10002')
  dispatch(clearBookingDatesForTheMonth({ spaceId: 'space-10002' }))
  const calendar = () => selectCalendar(getState(), parentSpaceId)
  await waitFor(() => expect(calendar().isLoading).toBe(false))
  const month = new Date().getMonth() + 1
  const months = Object.keys(calendar().months)
  expect(months).toHaveLength(13)
  expect(months).toEqual(expect.arrayContaining([`${month}-${year}`, `${month}-${year + 1}`]))
  expect(Object.values(calendar().bookedTimes)).toContainEqual([['10:00 am', '3:00 pm']])

  // A month that fails to load doesn't affect the others, and is marked once it has loaded.
  const marked = calendar().bookedTimes
  dispatch(clearBookingDatesForTheMonth({ spaceId: parentSpaceId }))
  const path = `/v1/calendar/bookings/availability/space/${parentSpaceId}`
  server.control.failNext(`GET ${path}`, 404)
  load(parentSpaceId, listing.id)
  await waitFor(() => expect(Object.keys(calendar().months)).toHaveLength(12))
  const date = months.find((key) => !calendar().months[key]) ?? ''
  const [lost, lostYear] = date.split('-')
  const request = { spaceId: parentSpaceId, listingId: listing.id, date }
  dispatch(getBookingsListForMonthRequest({ ...request, month: lost, year: lostYear }))
  await waitFor(() => expect(calendar().bookedTimes).toEqual(marked))
  // The next load requests only what still lacks.
  const count = received(`${path}/month`).length
  load(parentSpaceId, listing.id)
  await waitFor(() => expect(calendar().failedLoads).toBe(0))
  expect(received(`${path}/month`)).toHaveLength(count)

  dispatch(recordOpened({ listingId: listing.id }))
  const chosen = () => selectSelectedDate(getState(), listing.id)
  const choose = (chosenHours?: ChosenHours) => {
    const day = new Date(start.getFullYear(), start.getMonth(), start.getDate())
    dispatch(setSelectedDay({ listingId: listing.id, day, chosenHours }))
    const request = { parentSpaceId, listingId: listing.id, minimum_duration: 1.5 }
    const selectedTimeIndex = chosenHours?.startIndex
    dispatch(getBookingData({ ...request, selectedTimeIndex, suggestedHours: chosenHours }))
  }
  choose()
  // The first free start, at eight.
  await waitFor(() => expect(chosen().startTimeIndex).toBe(4))
  // An end that is turned before the times have loaded isn't replaced by the suggested one.
  const isLoading = () => selectTimersLoading(getState(), listing.id)
  const turned = { startIndex: 4, endIndex: 6 }
  choose({ startIndex: 4, endIndex: 8 })
  dispatch(setDateSelected({ listingId: listing.id, selected: { chosenHours: turned } }))
  await waitFor(() => expect(isLoading()).toBe(false))
  expect(chosen()).toMatchObject({ startTimeIndex: 4, chosenHours: turned })
  server.control.failNext('/v1/calendar', 400)
  choose()
  await waitFor(() => expect(getState().bookings.bookingListForDayError).toBe(true))
  expect(chosen().date).toBeNull()
})

test('each visit to a calendar is reported once, when its year has loaded', async () => {
  await server.signIn('guest-1')
  clearReports()
  const { dispatch, getState } = createStore()
  const { id: listingId } = server.state.bookings[0].listing
  const spaceId = `space-${listingId}`
  const year = new Date().getFullYear()
  const calendar = () => selectCalendar(getState(), spaceId)
  const countViews = async () => {
    dispatch(getBookingsListForYearRequest({ spaceId, listingId, year }))
    await waitFor(() => expect(calendar().isLoading).toBe(false))
    return reports.analytics.filter(({ name }) => name === 'price quote calendar viewed').length
  }
  server.control.failNext('/v1/calendar', 500, Infinity)
  expect(await countViews()).toBe(0)
  server.control.reset()
  // Before the retry, the calendar loads the month that it shows.
  const month = { month: 1, year: year + 1, date: `1-${year + 1}` }
  dispatch(getBookingsListForMonthRequest({ spaceId, listingId, ...month }))
  await waitFor(() => expect(calendar().months).toHaveProperty(month.date))
  server.control.failNext('/v1/calendar', 404)
  expect(await countViews()).toBe(1)
  expect(calendar().failedLoads).toBe(2)
  expect(await countViews()).toBe(1)
  dispatch(clearBookingDatesForTheMonth({ spaceId }))
  expect(await countViews()).toBe(2)
})

test('slots after midnight are marked as overnight, unless the server sends the flag itself', async () => {
  await server.signIn('guest-1')
  const slots = [
    { time: '11:30 pm', time_index: 35 },
    { time: '12:00 am', time_index: 36 },
    { time: '12:30 am', time_index: 37, overnight: false },
  ]
  server.control.rewrite('/v1/calendar', () => ({ end_availability: slots }))
  const { id: listingId } = server.state.bookings[0].listing
  const space = { spaceId: `space-${listingId}`, listingId }
  const request = { ...space, year: '2030', month: '5', day: '6', timeRange: 'end' as const }
  const { data } = await bookingsApi.getBookingsDayAvailabilityApi(request)
  expect(data.end_availability?.map(({ overnight }) => overnight)).toEqual([false, true, false])
})

test('anyone who has the link can open an invitation', async () => {
  await EncryptedSession.remove()
  const { dispatch, getState } = createStore()
  const rsvpId = 'pid-jonahs-party'
  const invitation = () => selectInvitation(getState(), rsvpId)
  dispatch(getRSVPRequest({ rsvpId }))
  // Another event is opened before this one has loaded.
  dispatch(getRSVPRequest({ rsvpId: 'pid-slow-light' }))
  await waitFor(() => expect(invitation().event?.booking_id).toBe('booking-7'))
  expect(received('/v2/bookings/')[0].headers).not.toHaveProperty('authorization')
  expect(invitation().hasGuestListFailed).toBe(true)

  await server.signIn('guest-1')
  dispatch(getRSVPRequest({ rsvpId }))
  // Priya has declined.
  await waitFor(() => expect(invitation().guestList).toMatchObject([{ 'first-name': 'Maya' }]))
})

test.each([
  ['going', 'going'],
  ['not_going', 'not_going'],
  ['invited', 'unknown'],
  [undefined, 'unknown'],
])('an invitation that the server lists as %s has the answer %s', async (rsvp, myAnswer) => {
  const session = await server.signIn('guest-1')
  const rsvpId = 'pid-jonahs-party'
  server.control.rewrite('/v1/attendees/rsvps/sso/me', () => ({
    rsvps: [{ 'booking-pid': rsvpId, rsvp }],
  }))
  const { dispatch, getState } = createStore()
  dispatch(setSession(session))
  dispatch(getRSVPRequest({ rsvpId }))
  await waitFor(() => expect(selectInvitation(getState(), rsvpId).status).toBe('STATUS_SUCCESS'))
  expect(selectInvitation(getState(), rsvpId).myAnswer).toBe(myAnswer)
})

test('lists only upcoming events, even if past ones come first; saves an answer', async () => {
  await server.signIn('guest-1')
  server.state.bookings[4].answers.set('guest-1', true)
  const { dispatch, getState } = createStore()
  dispatch(getAllRSVPsRequest({ offset: 0, count: 1 }))
  const shown = () => getState().rsvps.allRsvps.map(({ pid }) => pid)
  await waitFor(() => expect(shown()).toEqual(['pid-jonahs-party']))
  expect(getState().rsvps.getAllRSVPs.hasMore).toBe(true)
  // So may the next ones.
  const { bookings } = server.state
  const past = bookings[4]
  for (let count = 1; count <= 20; count++) bookings.push({ ...past, id: `past-${count}` })
  bookings.push({ ...bookings[6], id: 'last', code: 'last' })
  dispatch(getAllRSVPsRequest({ offset: 0, count: 12 }))
  await waitFor(() => expect(shown()).toEqual(['pid-jonahs-party', 'pid-last']))
  expect(getState().rsvps.getAllRSVPs.hasMore).toBe(false)
  bookings.splice(-21)

  const [{ _id: eventId = '', pid: rsvpId = '' }] = getState().rsvps.allRsvps
  dispatch(postRSVPRequest({ rsvpId, eventId, response: false }))
  const answer = () => selectInvitation(getState(), rsvpId).answerStatus
  await waitFor(() => expect(answer()).toBe('STATUS_SUCCESS'))
  expect(server.state.bookings[6].answers.get('guest-1')).toBe(false)
})

const evening = (d: number, from = 18) => {
  const at = (h: number) => ({ date: { y: 2040, m: 5, d }, time: { h, m: 0 } })
  return { start: at(from), end: at(22) }
}

test.each([
  ['has gained a day', [evening(3), evening(4), evening(5)], [evening(4), evening(5)]],
  ['has gained a day and lost another', [evening(3), evening(5)], [evening(5)]],
  ['begins later on one of its days', [evening(4, 20), evening(5)], [evening(4, 20), evening(5)]],
  ['has moved to another day', [evening(3)], [evening(3)]],
])(
  'an invitation is saved for the days that its form showed, if the booking %s meanwhile',
  async (_change, schedule, expected) => {
    await server.signIn('guest-1')
    const [booking] = server.state.bookings
    const guest_schedule = [evening(4), evening(5)]
    Object.assign(booking, { schedule, invitation: { guest_title: '', guest_schedule } })
    const requestPayload = { guest_title: 'Party', guest_notes: '', guest_schedule }
    createStore().dispatch(updateRsvpInviteRequest({ bookingId: booking.id, requestPayload }))
    const invitation = { ...requestPayload, guest_schedule: expected }
    await waitFor(() => expect(booking.invitation).toEqual(invitation))
  },
)

test('an invitation that closes while an answer is pending shows one error, or refetches its guests', async () => {
  await server.signIn('guest-1')
  const { dispatch, getState } = createStore()
  const toasts: unknown[] = []
  const stop = ToastSubject$.subscribe((toast) => toasts.push(toast?.content))
  const rsvpId = 'pid-jonahs-party'
  server.control.failNext('/v1/attendees/rsvp/', 400)
  dispatch(postRSVPRequest({ rsvpId, eventId: rsvpId, response: true }))
  dispatch(postRSVPIdle({ rsvpId }))
  await waitFor(() => expect(toasts).toHaveLength(1))
  stop()
  const invitation = () => selectInvitation(getState(), rsvpId)
  expect(invitation().answerStatus).toBe('STATUS_IDLE')

  dispatch(postRSVPRequest({ rsvpId, eventId: rsvpId, response: true }))
  dispatch(postRSVPIdle({ rsvpId }))
  await waitFor(() => expect(invitation().guestList).toMatchObject([{ 'first-name': 'Maya' }]))
})
