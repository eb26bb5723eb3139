import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react'
import { ToastSubject$ } from 'app/components/toasts/toast'
import { CurrentRoute, GoBack, Navigate } from 'app/navigation/navigationService'
import { getActiveBookingRequest } from 'app/records/bookings/bookingsSlice'
import { cardsWatchers } from 'app/records/cards/cardsState'
import { profileWatchers } from 'app/screens/Account/accountState'
import { setSession } from 'app/screens/Auth/authSlice'
import { bookingsWatchers } from 'app/screens/Bookings/bookingsState'
import { getTaxError } from 'app/screens/CustomOffer/addonForm'
import { customOfferWatchers } from 'app/screens/CustomOffer/customOfferState'
import { requestBookingUpdateFailure } from 'app/screens/UpdateBooking/updateBookingSlice'
import { updateBookingWatchers } from 'app/screens/UpdateBooking/updateBookingState'
import { formSaveFailed, formEdited, selectForm } from 'app/services/forms/formsSlice'
import { addOnsConverter } from 'app/services/listings/addOnsConverter'
import { startTestServer } from 'app/services/startTestServer'
import { envWatchers } from 'app/session/envWorkers'
import { getProfileTransactSuccess } from 'app/session/profilesSlice'
import { postContextToState } from 'app/session/userSlice'
import { renderNavigator, openScreen } from 'app/store/renderNavigator'
import { forAllTests } from 'server/forAllTests'
import {
  declineBookingModalOptions,
  declineGuestUpdateModalStrings,
  DeclineReasonKeys,
} from './declineReasons'
import { manageBookingWatchers } from './manageBookingState'

const server = forAllTests(startTestServer)

const watchers = [
  ...bookingsWatchers,
  ...manageBookingWatchers,
  ...updateBookingWatchers,
  ...customOfferWatchers,
  ...envWatchers,
  ...profileWatchers,
  ...cardsWatchers,
]

async function drawFor(userId: string) {
  const session = await server.signIn(userId)
  const store = await renderNavigator({ watchers })
  await act(async () => {
    store.dispatch(setSession(session))
    store.dispatch(postContextToState({ credentials: { ssoId: userId } }))
  })
  return store
}

const go = (...route: Parameters<typeof Navigate>) => act(async () => Navigate(...route))
const findBooking = (state: string, more = {}) =>
  server.state.bookings.find(
    (booking) =>
      booking.guestId === 'guest-4' &&
      Object.entries({ state, ...more }).every(
        ([name, value]) => booking[name as keyof typeof booking] === value,
      ),
  )!
const bodies = (path: string) =>
  server.control
    .received('/v1/contracts/')
    .flatMap((request) => (request.path.endsWith(path) ? [request.body] : []))

/** By state, what the guest and what the host can do. */
const actions: [state: string, guest: string, host: string, more?: object][] = [
  ['REQUESTED', 'View Receipt, Withdraw Booking', 'Review Booking Request, Send Custom Offer'],
  [
    'ACTIVE',
    'Update Booking, View and Manage Payments, Cancel Booking, View Receipt',
    'View Booking Details, Cancel Booking, Update Booking',
  ],
  ['EXECUTED', 'View Receipt', 'View Booking Details'],
  [
    'CANCELLED',
    'Cancellation Details, View Receipt, Contact Corvantia Support',
    'Cancellation Details, Contact Corvantia Support',
    { cancelledBy: 'GUEST' },
  ],
  [
    'CANCELLED',
    'View Receipt, Contact Corvantia Support',
    'Contact Corvantia Support',
    { cancelledBy: 'HOST' },
  ],
  ['EXPIRED', 'View Receipt', 'Invite to book'],
  ['DECLINED', 'View Receipt', 'Invite to book'],
  ['WITHDRAWN', 'View Receipt', 'Invite to book'],
  [
    'GUEST_UPDATE_REQUESTED',
    'Withdraw Update, Booking Details, View Update Request',
    'Review Update Request, Booking Details',
  ],
  [
    'SETTLE_BALANCE_REQUIRED',
    'Update payment method, Contact Corvantia Support',
    'View Booking Details',
  ],
  ['HOST_UPDATE_REQUESTED', 'View Update Request', 'Booking Details, Withdraw Update'],
  ['OFFER_SUBMITTED', 'Review and book', 'Edit Offer, Withdraw Offer'],
  ['OFFER_WITHDRAWN', '', 'Send new offer'],
  ['OFFER_DECLINED', '', 'Send new offer'],
  ['OFFER_EXPIRED', '', 'Send new offer'],
  ['INQUIRED', '', 'Invite to book'],
]

test('each state offers its actions to each side', async () => {
  for (const side of ['Guest', 'Host']) {
    await drawFor(side === 'Guest' ? 'guest-4' : findBooking('ACTIVE').listing.ownerId)
    for (const [state, guest, host, more] of actions) {
      await go('ManageBooking', { bookingId: findBooking(state, more).id })
      await waitFor(() => {
        const top = screen.getByTestId('manageBookingTitleLbl').parentElement
        const rows = [...(top?.querySelectorAll('[role=button]') ?? [])]
        const offered = rows.map(({ textContent }) => textContent).join(', ')
        expect([side, state, offered]).toEqual([side, state, side === 'Guest' ? guest : host])
      })
      await act(async () => GoBack())
    }
    cleanup()
  }
})

test('a guest withdraws a request once, with words of their own', async () => {
  await drawFor('guest-4')
  const booking = findBooking('REQUESTED')
  await go('ManageBooking', { bookingId: booking.id })
  fireEvent.click(await screen.findByText('Withdraw Booking'))
  fireEvent.click(await screen.findByText('Other'))
  const [button] = screen.getAllByTestId('withdrawBookingBtn').slice(-1)
  const field = screen.getByRole('textbox')
  fireEvent.change(field, { target: { value: '   ' } })
  fireEvent.click(button)
  expect(bodies('withdraw')).toEqual([])

  fireEvent.change(field, { target: { value: 'Rain' } })
  // Another booking is looked at in between.
  await go('ManageBooking', { bookingId: findBooking('ACTIVE').id })
  await screen.findByText('Your booking is confirmed')
  await act(async () => GoBack())
  fireEvent.click(button)
  fireEvent.click(button)
  await screen.findByText('You withdrew your booking request')
  expect(bodies(`${booking.id}/request/guest/withdraw`)).toEqual([{ reason: 'Rain' }])
  expect(booking.state).toBe('WITHDRAWN')
})

test('a host declines a request for a reason', async () => {
  const { id: bookingId, listing } = server.state.bookings.find(
    ({ state }) => state === 'REQUESTED',
  )!
  const path = `/v1/contracts/${bookingId}/request/guest/decline`
  await drawFor(listing.ownerId)
  await go('ManageBooking', { bookingId })
  await screen.findByText('Review Booking Request')
  await go('DeclineRequestForm', {
    bookingId,
    isUpdateRequested: false,
    isCustomOffer: false,
    declineOptions: declineBookingModalOptions(),
    title: '',
    subtitle: '',
    buttonSubtitle: null,
  })
  fireEvent.click(await screen.findByText('The price of the request is incorrect'))
  // A refusal that fails can be sent again.
  server.control.failNext(path, 400)
  fireEvent.click(screen.getByTestId('declineBookingBtn'))
  await waitFor(() => expect(screen.getByTestId('declineBookingBtn').textContent).toBe('Decline'))
  fireEvent.click(screen.getByTestId('declineBookingBtn'))
  await screen.findByText('Invite to book')
  expect(server.control.received(path).map(({ body }) => body)).toEqual(
    Array(2).fill({
      canonical_reason: 'incorrect_price',
      reason: 'The price of the request is incorrect',
    }),
  )
})

test('a change is declined for none of the reasons that were kept for the request', async () => {
  const { id: bookingId, listing } = findBooking('GUEST_UPDATE_REQUESTED')
  const { dispatch } = await drawFor(listing.ownerId)
  await go('ManageBooking', { bookingId })
  await screen.findByText('Review Update Request')
  const values = { key: DeclineReasonKeys.IncorrectPrice }
  await act(async () => void dispatch(formEdited({ key: `decline/${bookingId}`, values })))
  const { modalOptions: declineOptions, ...texts } = declineGuestUpdateModalStrings('')
  const kind = { isUpdateRequested: true, isCustomOffer: false }
  await go('DeclineRequestForm', { bookingId, declineOptions, ...kind, ...texts })
  const button = await screen.findByTestId('declineBookingBtn')
  const isDisabled = () => button.getAttribute('aria-disabled') === 'true'
  expect(isDisabled()).toBe(true)
  fireEvent.click(screen.getByText(declineOptions[0].label))
  expect(isDisabled()).toBe(false)
})

test('a guest who comes back to an open booking reads what is overdue by now', async () => {
  await drawFor('guest-4')
  const booking = findBooking('ACTIVE', { isInstant: true })
  await go('ManageBooking', { bookingId: booking.id })
  await screen.findByText('Your booking is confirmed')
  Object.assign(booking, { state: 'SETTLE_BALANCE_REQUIRED', secondPaymentOn: new Date() })
  fireEvent(document, new Event('visibilitychange'))
  await screen.findByText(/^A payment of .+ is overdue/)
})

test('a guest whose app stayed open over the event is asked for a review', async () => {
  const { dispatch } = await drawFor('guest-4')
  const booking = findBooking('ACTIVE')
  const before = { ...booking }
  await act(async () => void dispatch(getProfileTransactSuccess({ data: [], message: '' })))
  await go('ManageBooking', { bookingId: booking.id })
  await screen.findByText('Your booking is confirmed')
  Object.assign(booking, { state: 'EXECUTED', owedReviews: { GUEST: { timesSkipped: 0 } } })
  fireEvent(document, new Event('visibilitychange'))
  await screen.findByText('Leave a Review')
  Object.assign(booking, before, { owedReviews: undefined })
})

test('a payment that was refused before is not told of again where it is tried anew', async () => {
  const { dispatch } = await drawFor('guest-4')
  const { id: bookingId } = findBooking('SETTLE_BALANCE_REQUIRED')
  const told: unknown[] = []
  const stop = ToastSubject$.subscribe((toast) => told.push(toast?.content))
  const refusal = requestBookingUpdateFailure({ bookingId, message: 'Refused' })
  await act(async () => void dispatch(refusal))
  await openScreen('SettlePayment', { bookingId })
  await screen.findByTestId('confirmAndPayBtn')
  stop()
  expect(told).not.toContain('Refused')
})

/** Empties one field wherever it stands, and puts an empty entry into every list. */
const withOdd = (field: string) => {
  const spoil = (value: unknown): unknown => {
    if (Array.isArray(value)) return [...value.map(spoil), null]
    if (typeof value !== 'object' || value === null) return value
    const entries = Object.entries(value).map(([key, part]) => [
      key,
      key === field ? null : spoil(part),
    ])
    return Object.fromEntries(entries)
  }
  return spoil
}

test.each(['charge_str', 'meta', 'calculations', 'details'])(
  'a receipt without %s stands, or says that it could not be loaded',
  async (field) => {
    await drawFor('guest-4')
    const bookingId = findBooking('ACTIVE').id
    server.control.rewrite('/', withOdd(field))
    await go('ManageBooking', { bookingId })
    if (field === 'details') {
      await screen.findByText('Try again')
      return
    }
    fireEvent.click(await screen.findByText('View Receipt'))
    if (field !== 'calculations') return void (await screen.findAllByText('Total'))
    await waitFor(() => expect(findRetry()).toBeDefined())
    // Nobody agrees to an offer of which nothing tells what it costs.
    const { id: offerId } = findBooking('OFFER_SUBMITTED')
    await openScreen('BookingDetails', { bookingId: offerId, showUpdateRequest: true })
    await waitFor(() => expect(findRetry()).toBeDefined())
    expect(screen.queryByTestId('acceptBookingBtn')).toBeNull()
  },
)

test('an offer begins with as many people as are booked', async () => {
  const { id: bookingId, attendees, listing } = findBooking('ACTIVE')
  await drawFor(listing.ownerId)
  await openScreen('CustomOfferStack', { bookingId })
  const row = await screen.findByTestId('attendeeValueLbl')
  await waitFor(() => expect(row.textContent).toBe(String(attendees)))
})

test('a guest can agree to the rules of a space whose page does not load', async () => {
  await drawFor('guest-4')
  const { id: bookingId } = findBooking('OFFER_SUBMITTED')
  await openScreen('BookingDetails', { bookingId, showUpdateRequest: true })
  await screen.findByTestId('hostRulesAcceptanceCheckbox')
})

test('an offer that has changed is not shown with the amounts of before when its own do not load', async () => {
  const { dispatch } = await drawFor('guest-4')
  const offer = findBooking('OFFER_SUBMITTED')
  const { id: bookingId, attendees } = offer
  await openScreen('BookingDetails', { bookingId, showUpdateRequest: true })
  await screen.findByTestId('acceptBookingBtn')
  offer.attendees = attendees + 1
  server.control.failNext(`/v1/contracts/${bookingId}/current_and_previous`, 400)
  await act(async () => void dispatch(getActiveBookingRequest({ bookingId })))
  await waitFor(() => expect(findRetry()).toBeDefined())
  expect(screen.queryByTestId('acceptBookingBtn')).toBeNull()
  fireEvent.click(findRetry()!)
  await screen.findByTestId('acceptBookingBtn')
  offer.attendees = attendees
})

test('an add-on takes no tax any more once the server has refused one', async () => {
  const { id: bookingId, listing } = findBooking('ACTIVE')
  const { dispatch, getState } = await drawFor(listing.ownerId)
  await openScreen('CustomOfferStack', { bookingId })
  await screen.findByTestId('attendeeValueLbl')
  const [item] = addOnsConverter([{ _id: 'piano' }])
  await go('CreateAddon', { item })
  const more = await screen.findByText('Add a tax')
  const key = 'addOn/piano'
  const { visit } = selectForm(getState(), key)
  const sent = { id: '1', values: {}, initialValues: {} }
  await act(async () => void dispatch(formSaveFailed({ key, visit, message: getTaxError(), sent })))
  fireEvent.click(more)
  await screen.findByText(getTaxError())
})

/** The screens below may offer the same. */
const findRetry = () =>
  screen.queryAllByText('Try again').find((button) => !button.closest('[inert]'))

test('a host can load the categories of add-ons that were lost before', async () => {
  const { id: bookingId, listing } = findBooking('ACTIVE')
  await drawFor(listing.ownerId)
  await openScreen('CustomOfferStack', { bookingId })
  await screen.findByTestId('attendeeValueLbl')
  server.control.failNext('/v1/env/addons')
  await go('CreateAddon', {})
  await waitFor(() => expect(findRetry()).toBeDefined())
  fireEvent.click(findRetry()!)
  await screen.findAllByText('Food and drinks')
})

test('an add-on that is opened again while it is saved goes on showing the new words', async () => {
  const { id: bookingId, listing } = findBooking('ACTIVE')
  const { getState } = await drawFor(listing.ownerId)
  await openScreen('CustomOfferStack', { bookingId })
  const listAddOns = () => Object.values(getState().spaceAddOns).flatMap((of) => of?.addOns ?? [])
  await waitFor(() => expect(listAddOns()).not.toEqual([]))
  const [item] = listAddOns()
  await go('CreateAddon', { item })
  await screen.findAllByText('Food and drinks')
  const findName = () => screen.findByTestId<HTMLInputElement>('itemNameTxt')
  fireEvent.change(await findName(), { target: { value: 'Grand piano' } })
  fireEvent.change(screen.getByTestId('priceTxt'), { target: { value: '80' } })
  const answer = server.control.holdResponses('POST /v1/inventory/item/')
  fireEvent.click(screen.getByTestId('saveItemBtn'))
  await act(async () => GoBack())
  await go('CreateAddon', { item })
  const name = await findName()
  answer()
  await waitFor(() => expect(selectForm(getState(), `addOn/${item._id}`).values).toEqual({}))
  expect(name.value).toBe('Grand piano')
})

test.each(['GuestUpdateBooking', 'SettlePayment', 'CustomOfferStack'])(
  'whose booking could not be loaded, %s can be left',
  async (name) => {
    await drawFor('guest-4')
    const before = CurrentRoute()
    server.control.failNext('/v1/bundles/bookings-inbox')
    await openScreen(name, { bookingId: findBooking('ACTIVE').id })
    await screen.findByText('Try again')
    fireEvent.click(screen.getByRole('button', { name: 'Go back' }))
    await waitFor(() => expect(CurrentRoute()).toBe(before))
  },
)

test.each([
  ['BookDetailsScreen', 'listing', 'ACTIVE', '/'],
  ['GuestUpdateBooking', 'listing', 'ACTIVE', '/v1/bundles'],
  ['CustomOfferStack', 'listing', 'ACTIVE', '/v1/bundles'],
  ['BookingDetails', 'contracts', 'CANCELLED', '/v1/contracts'],
])('%s without its %s says that it could not be loaded', async (name, part, state, path) => {
  await drawFor('guest-4')
  server.control.rewrite(path, withOdd(part))
  await openScreen(name, { bookingId: findBooking(state).id })
  await waitFor(() => expect(findRetry()).toBeDefined())
  server.control.reset()
  fireEvent.click(findRetry()!)
  await waitFor(() => expect(findRetry()).toBeUndefined())
})
