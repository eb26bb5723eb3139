/*
 * Drives the booking and invitation screens through the real navigator and store against a test
 * server. A typical test signs in as a seeded user, navigates, changes the server's records or
 * makes a request fail, and checks what is on the screen. Several tests edit the server's bookings
 * directly, and some put the values back at the end because later tests use the same booking.
 */
import { act, fireEvent, render, screen, waitFor, within } from '@testing-library/react'
import { saveAppLocale } from 'app/i18n/saveAppLocale'
import { CurrentRoute, GoBack, Navigate } from 'app/navigation/navigationService'
import { setSession } from 'app/screens/Auth/authSlice'
import { startTestServer } from 'app/services/startTestServer'
import { renderNavigator } from 'app/store/renderNavigator'
import { forAllTests } from 'server/forAllTests'
import { bookingsWatchers, rsvpWatchers } from './bookingsState'
import { ArrivalPanel } from './panels/InstructionPanels'
import { selectInvitation } from './rsvpSelectors'

const server = forAllTests(startTestServer)

/**
 * Signs in on the server, then renders the navigator with the booking and invitation watchers,
 * without which the screens' requests would go unanswered. The session is dispatched last, inside
 * `act`, so that the resulting renders are done when the caller navigates. The returned store lets
 * a test read the state.
 */
async function renderAs(userId: string) {
  const session = await server.signIn(userId)
  const store = await renderNavigator({ watchers: [...bookingsWatchers, ...rsvpWatchers] })
  await act(async () => void store.dispatch(setSession(session)))
  return store
}

/**
 * Wraps navigation in `act` so that effects of the new screen have started before the next line.
 */
const go = (...route: Parameters<typeof Navigate>) => act(async () => Navigate(...route))

/** Hidden tabs contain the same buttons. */
const onTab = () => within(screen.getByTestId('tabsCnt').parentElement!)
/**
 * Tells whether a screen lies beneath another: covered screens stay mounted, but inside an element
 * marked `inert`. A plain text query would find them all the same.
 */
const isCovered = (text: string) => screen.getByText(text).closest('[inert]') !== null
const findRetry = () => waitFor(() => onTab().getByText('Try again'))

test('bookings that fail to load show a retry button instead of the empty state', async () => {
  const { getState } = await renderAs('guest-1')
  // Arms a failure for a request under this path, so it has to come before the navigation that
  // sends one.
  server.control.failNext('/v1/bundles', 404)
  await go('BookingsScreen')
  const retry = await findRetry()
  // "No bookings" would be a false statement when the list could not be loaded.
  expect(screen.queryByText('No upcoming bookings')).toBeNull()
  fireEvent.click(retry)
  await waitFor(() => expect(screen.getAllByTestId('bookingDetailsCnt')).toHaveLength(2))

  // A failed refetch keeps the previous content.
  await go('LandingScreen')
  server.control.failNext('/v1/bundles', 404)
  await go('BookingsScreen')
  // The cards are on the screen from the first load, so checking them at once would prove nothing.
  // Waiting for the flag ensures that the second request has failed by then.
  await waitFor(() => expect(getState().bookings.getBookingLists.hasFailed).toBe(true))
  expect(screen.getAllByTestId('bookingDetailsCnt')).toHaveLength(2)
  expect(onTab().queryByText('Try again')).toBeNull()
})

test('an invitation that fails to load covers the previous one, and Back returns to that', async () => {
  const { getState } = await renderAs('guest-3')
  await go('AttendeeInviteScreen', { pid: 'jonahs-party' })
  await screen.findByText('Jonah turns thirty')
  server.control.failNext('/v2/bookings', 400)
  await go('AttendeeInviteScreen', { pid: 'slow-light' })
  // The route takes "slow-light", but the store keeps the invitation under the id with its prefix,
  // "pid-slow-light".
  await waitFor(() =>
    expect(selectInvitation(getState(), 'pid-slow-light').status).toBe('STATUS_FAILURE'),
  )
  screen.getAllByText('Try again')
  expect(isCovered('Jonah turns thirty')).toBe(true)
  await act(async () => GoBack())
  expect(isCovered('Jonah turns thirty')).toBe(false)
})

// Each row gives a screen, its parameters, the status and the expected message. The id "gone"
// matches no record, so the server answers 404 by itself; only the 403 has to be forced.
test.each([
  ['ManageBooking', { bookingId: 'gone' }, 404, /^This booking no longer exists/],
  ['ManageBooking', { bookingId: 'booking-2' }, 403, /belongs to another account/],
  ['BookDetailsScreen', { bookingId: 'gone' }, 404, /^This booking no longer exists/],
  ['AttendeeInviteScreen', { pid: 'gone' }, 404, 'This invitation no longer exists.'],
  ['EventDetailsScreen', { pid: 'pid-gone' }, 404, 'This invitation no longer exists.'],
] as const)('%s of %j leads back after a %i', async (name, params, status, message) => {
  await renderAs('guest-1')
  if (status === 403) server.control.failNext('/v1/bundles/bookings-inbox/booking-2', 403)
  await go(name as 'ManageBooking', params as { bookingId: string })
  // The search for the button stays within the parent of the message, because other mounted
  // screens may have a "Go back" of their own.
  const { parentElement } = await screen.findByText(message)
  fireEvent.click(within(parentElement!).getByText('Go back'))
  await waitFor(() => expect(CurrentRoute()).not.toBe(name))
})

test('a guest list that fails to load shows a retry button instead of nobody', async () => {
  const { getState } = await renderAs('guest-3')
  server.control.failNext('/v2/bookings', 404)
  const pid = 'pid-jonahs-party'
  await go('GuestListScreen', { pid })
  await waitFor(() => expect(selectInvitation(getState(), pid).status).toBe('STATUS_FAILURE'))
  expect(screen.queryByText('Anonymous')).toBeNull()
  // Screens below stay mounted and may show the same button; the last match is taken as that of
  // the guest list.
  fireEvent.click(screen.getAllByText('Try again').at(-1)!)
  await screen.findByText('Organizer')
  // Accepts a count in brackets that does not begin with zero: "(3)" matches and "(0)" does not.
  screen.getByText(/\([1-9]\d*\)/)
})

test('a signed-out user sees the times of an invitation on the clock of the app’s locale', async () => {
  // No session is set in this test, so the clock can only follow the app's locale. French gives
  // 18:00 - 00:00 where American English would use am and pm. The locale outlives the render,
  // hence the reset at the end.
  saveAppLocale('fr-FR')
  await renderNavigator({ watchers: rsvpWatchers })
  await go('AttendeeInviteScreen', { pid: 'slow-light' })
  await screen.findByText(/18:00 - 00:00/)
  saveAppLocale('en-US')
})

test('a booking that is cancelled meanwhile sends no invitation, and its details offer no way there', async () => {
  const booking = server.state.bookings.find(({ id }) => id === 'booking-1')!
  await renderAs('guest-1')
  await go('BookDetailsScreen', { bookingId: booking.id })
  await screen.findByText('Get Directions')
  await go('CreateInviteScreen', { bookingId: booking.id })
  await screen.findByTestId('bookingTitleTxt')
  // The host cancels while the form is open, so the screen still holds the active booking when the
  // button is pressed.
  Object.assign(booking, { state: 'CANCELLED', cancelledBy: 'HOST' })
  fireEvent.click(screen.getByTestId('saveAndPreviewBtn'))
  await screen.findByText('Theo cancelled your booking')
  expect(screen.queryByText("You're booked!")).toBeNull()
  // The message alone would not prove that nothing was saved; the server's record does.
  expect(booking.invitation).toBeUndefined()

  await act(async () => GoBack())
  await screen.findByText('Cancelled')
  expect(screen.queryByText('Get Directions')).toBeNull()
  expect(screen.queryByText('Add to Calendar')).toBeNull()
  // Later tests invite guests to this same booking and need it active.
  booking.state = 'ACTIVE'
})

test('invited users see that the event is cancelled', async () => {
  const booking = server.state.bookings.find(({ id }) => id === 'booking-10')!
  await renderAs('guest-3')
  await go('AttendeeInviteScreen', { pid: 'slow-light' })
  await screen.findByText('Parking')
  // The invitation is already loaded as active, so the next screen has to pick up the change to
  // show "Cancelled" and drop the parking section.
  booking.state = 'CANCELLED'
  await go('EventDetailsScreen', { pid: 'pid-slow-light' })
  await screen.findAllByText('Cancelled')
  expect(screen.queryByText('Parking')).toBeNull()
})

test('the wheels of an invitation open at its own times, within the booked ones', async () => {
  const booking = server.state.bookings.find(({ id }) => id === 'booking-1')!
  // `getMonth` counts from zero while the schedule's months count from one, hence the added 1.
  const [y, m, d] = [
    booking.start.getFullYear(),
    booking.start.getMonth() + 1,
    booking.start.getDate(),
  ]
  const at = (h: number) => ({ date: { y, m, d }, time: { h, m: 0 } })
  // The first is of hours that are no longer booked.
  const guest_schedule = [
    { start: at(1), end: at(2) },
    { start: at(12), end: at(14) },
  ]
  booking.invitation = { guest_title: 'Supper', guest_notes: '', guest_schedule }
  await renderAs('guest-1')
  await go('CreateInviteScreen', { bookingId: booking.id })
  fireEvent.click(await screen.findByTestId('guestTimePckr'))
  // Reads the text of a wheel's selected option. `hidden: true` includes options outside the
  // accessibility tree, which role queries skip by default.
  const selected = async (id: string) =>
    within(await screen.findByTestId(id)).getByRole('option', { selected: true, hidden: true })
      .textContent
  // The period from 1 to 2 lies outside the booking and is passed over, so the wheels open at the
  // second one, 12 to 14, shown as 12:00 pm and 2:00 pm.
  expect(await selected('startTimePicker')).toBe('12:00 pm')
  expect(await selected('endTimePicker')).toBe('2:00 pm')
  booking.invitation = undefined
})

test('the chosen hours of an invitation stay with their day when the booking gains an earlier one', async () => {
  const booking = server.state.bookings.find(({ id }) => id === 'booking-1')!
  // Builds a booked period from 10 to 12 on the given day of May 2040. The fixed date keeps the
  // expected label "May 3, 2040" constant.
  const period = (d: number) => {
    const at = (h: number) => ({ date: { y: 2040, m: 5, d }, time: { h, m: 0 } })
    return { start: at(10), end: at(12) }
  }
  booking.schedule = [period(4)]
  await renderAs('guest-1')
  await go('CreateInviteScreen', { bookingId: booking.id })
  fireEvent.click(await screen.findByTestId('guestTimePckr'))
  // One step down moves the start from 10:00 to 10:30; the end stays at 12:00.
  fireEvent.keyDown(screen.getByTestId('startTimePicker'), { key: 'ArrowDown' })
  fireEvent.click(screen.getByTestId('submitDateTimeBtn'))
  await screen.findByDisplayValue('10:30 am - 12:00 pm')

  // The edited day moves from the first place to the second. Hours kept by position would now land
  // on May 3.
  booking.schedule = [period(3), period(4)]
  // Becoming visible again makes the app refetch, which brings in the added day without leaving
  // the form.
  fireEvent(document, new Event('visibilitychange'))
  await screen.findByText('May 3, 2040')
  const times = screen.getAllByTestId<HTMLInputElement>('guestTimeLbl').map(({ value }) => value)
  // The new day gets its full booked hours, while May 4 keeps the chosen start of 10:30.
  expect(times).toEqual(['10:00 am - 12:00 pm', '10:30 am - 12:00 pm'])
  booking.schedule = undefined
})

test('a guest can invite to a booking, but no longer while its cancellation is pending', async () => {
  const booking = server.state.bookings.find(({ id }) => id === 'booking-1')!
  await renderAs('guest-1')
  await go('BookingsScreen')
  await screen.findByTestId('inviteGuestBtn')
  booking.state = 'UNDER_REVIEW'
  // Leaving and reopening the list makes it load again and so receive the changed state.
  await go('LandingScreen')
  await go('BookingsScreen')
  await screen.findByText('Cancel Pending')
  expect(screen.queryByTestId('inviteGuestBtn')).toBeNull()
  booking.state = 'ACTIVE'
})

test('session replays mask the arrival instructions, which may contain a door code', () => {
  // Rendered alone, as the mask has to come from the panel itself. Any ancestor with the attribute
  // satisfies the check.
  render(<ArrivalPanel arrivalInstruction="The code is 2580" />)
  expect(screen.getByText('The code is 2580').closest('[data-replay-mask]')).not.toBeNull()
})
