/*
 * Runs the booking screens in a real navigator and store against a test server, and checks both
 * what is shown and what the server receives. A typical test signs in with `renderFor`, picks a
 * record with `findBooking`, opens a screen and then acts on it. Many tests change the server's
 * records directly, make a request fail or rewrite responses to reach rare states. The records are
 * live objects, so several tests put them back at the end for those that look up the same booking
 * later.
 */
import { act, cleanup, fireEvent, screen, waitFor, within } from '@testing-library/react'
import { format, subDays } from 'date-fns'
import { ToastSubject$ } from 'app/components/toasts/toast'
import { TimeUtils } from 'app/i18n/timeUtils'
import { CurrentRoute, GoBack, Navigate } from 'app/navigation/navigationService'
import { getActiveBookingRequest } from 'app/records/bookings/bookingsSlice'
import { cardsWatchers } from 'app/records/cards/cardsState'
import { listingsWatchers } from 'app/records/listings/listingsState'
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
import type { Watchers } from 'app/session/watchers'
import { renderNavigator, openScreen } from 'app/store/renderNavigator'
import { forAllTests } from 'server/forAllTests'
import { scheduleOf } from 'server/schedule'
import { addOnsOf } from 'server/seed/addOns'
import { listings } from 'server/seed/listings'
import {
  declineBookingModalOptions,
  declineGuestUpdateModalStrings,
  DeclineReasonKeys,
} from './declineReasons'
import { manageBookingWatchers } from './manageBookingState'

const server = forAllTests(startTestServer)

/**
 * The watchers for listings are left out; the test of agreed menus adds them through `more`.
 */
const watchers = [
  ...bookingsWatchers,
  ...manageBookingWatchers,
  ...updateBookingWatchers,
  ...customOfferWatchers,
  ...envWatchers,
  ...profileWatchers,
  ...cardsWatchers,
]

/**
 * Signs in on the server first, because the session has to exist before the store can take it.
 * Returns the store for tests that dispatch or read state themselves.
 */
async function renderFor(userId: string, more: Watchers = []) {
  const session = await server.signIn(userId)
  const store = await renderNavigator({ watchers: [...watchers, ...more] })
  // The updates are wrapped in `act`, so that React has applied them before a test goes on.
  await act(async () => {
    store.dispatch(setSession(session))
    store.dispatch(postContextToState({ credentials: { ssoId: userId } }))
  })
  return store
}

const go = (...route: Parameters<typeof Navigate>) => act(async () => Navigate(...route))
/**
 * Returns the first booking of `guest-4` whose fields equal the state and `more`. The `!` hides a
 * missing match from the compiler, so a wrong filter shows up as an error on `undefined` in the
 * test. The result is the server's own object: assigning to it changes what the next response
 * contains.
 */
const findBooking = (state: string, more = {}) =>
  server.state.bookings.find(
    (booking) =>
      booking.guestId === 'guest-4' &&
      Object.entries({ state, ...more }).every(
        ([name, value]) => booking[name as keyof typeof booking] === value,
      ),
  )!
/**
 * The bodies of the contract requests whose path ends in the given text. The path can be as short
 * as `withdraw`, which covers that call for any booking.
 */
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
  // Each side signs in once and then goes through the whole table. The host is the owner of the
  // active booking's listing.
  for (const side of ['Guest', 'Host']) {
    await renderFor(side === 'Guest' ? 'guest-4' : findBooking('ACTIVE').listing.ownerId)
    for (const [state, guest, host, more] of actions) {
      await go('ManageBooking', { bookingId: findBooking(state, more).id })
      await waitFor(() => {
        // The title's parent also holds the actions, but not the details further down. Buttons in
        // the details are therefore not counted.
        const top = screen.getByTestId('manageBookingTitleLbl').parentElement
        const rows = [...(top?.querySelectorAll('[role=button]') ?? [])]
        const offered = rows.map(({ textContent }) => textContent).join(', ')
        // Side and state are part of the comparison just so that a failure tells which row of the
        // table it belongs to.
        expect([side, state, offered]).toEqual([side, state, side === 'Guest' ? guest : host])
      })
      // Leaves the booking, so that the next one doesn't pile up on top of it.
      await act(async () => GoBack())
    }
    // The library cleans up after a test, not within one. Without this, the guest's screens would
    // still be in the document when the host's are rendered.
    cleanup()
  }
})

test('a link to a booking that waits for another card leads to its web page', async () => {
  await renderFor('guest-2')
  // The booking is opened like any other; the jump to the web view comes from `ManageBooking` once
  // the record has loaded.
  await go('ManageBooking', { bookingId: 'booking-12' })
  await waitFor(() => expect(CurrentRoute()).toBe('RNWebView'))
})

test('a guest withdraws a request once, with a reason of their own', async () => {
  await renderFor('guest-4')
  const booking = findBooking('REQUESTED')
  await go('ManageBooking', { bookingId: booking.id })
  fireEvent.click(await screen.findByText('Withdraw Booking'))
  fireEvent.click(await screen.findByText('Other'))
  // The booking's screen is still mounted below, and its row may carry the same ID. The last match
  // belongs to the screen on top.
  const [button] = screen.getAllByTestId('withdrawBookingBtn').slice(-1)
  const field = screen.getByRole('textbox')
  // A reason made up of spaces counts as empty, so the click must not send anything.
  fireEvent.change(field, { target: { value: '   ' } })
  fireEvent.click(button)
  expect(bodies('withdraw')).toEqual([])

  fireEvent.change(field, { target: { value: 'Rain' } })
  // Another booking is opened in between.
  await go('ManageBooking', { bookingId: findBooking('ACTIVE').id })
  await screen.findByText('Your booking is confirmed')
  // Back on the form, the typed reason has to be there still: the text is not entered again before
  // the button is clicked.
  await act(async () => GoBack())
  // Two clicks in a row, with no wait between them, must lead to a single request. The list of
  // bodies below has just one entry.
  fireEvent.click(button)
  fireEvent.click(button)
  await screen.findByText('You withdrew your booking request')
  expect(bodies(`${booking.id}/request/guest/withdraw`)).toEqual([{ reason: 'Rain' }])
  // `booking` is the server's record, so this proves that the withdrawal took effect there and not
  // just on the screen.
  expect(booking.state).toBe('WITHDRAWN')
})

test('a host declines a request for a reason', async () => {
  // Any guest's request will do here, as the host is taken from the booking that is found.
  const { id: bookingId, listing } = server.state.bookings.find(
    ({ state }) => state === 'REQUESTED',
  )!
  const path = `/v1/contracts/${bookingId}/request/guest/decline`
  await renderFor(listing.ownerId)
  await go('ManageBooking', { bookingId })
  await screen.findByText('Review Booking Request')
  // Opens the form directly. The texts are empty because the test reads none of them, but the
  // route's type requires them.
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
  // After an error the host can try again.
  server.control.failNext(path, 400)
  // This click meets the prepared error. The next one has to work without choosing the reason
  // again.
  fireEvent.click(screen.getByTestId('declineBookingBtn'))
  // Waits for the button to read "Decline" before it is clicked again.
  await waitFor(() => expect(screen.getByTestId('declineBookingBtn').textContent).toBe('Decline'))
  fireEvent.click(screen.getByTestId('declineBookingBtn'))
  await screen.findByText('Invite to book')
  // The server records the failed attempt as well, so the same body is expected twice.
  // `canonical_reason` is the option's key, and `reason` is its English value.
  expect(server.control.received(path).map(({ body }) => body)).toEqual(
    Array(2).fill({
      canonical_reason: 'incorrect_price',
      reason: 'The price of the request is incorrect',
    }),
  )
})

test('a stored reason for declining the request is not used to decline a change', async () => {
  const { id: bookingId, listing } = findBooking('GUEST_UPDATE_REQUESTED')
  const { dispatch } = await renderFor(listing.ownerId)
  await go('ManageBooking', { bookingId })
  await screen.findByText('Review Update Request')
  // `IncorrectPrice` is offered when a request is declined, but not when a change is. The stored
  // key thus matches none of the options that the form gets below.
  const values = { key: DeclineReasonKeys.IncorrectPrice }
  await act(async () => void dispatch(formEdited({ key: `decline/${bookingId}`, values })))
  // Renames the options to the name that the route expects. The remaining texts are passed on as
  // they are.
  const { modalOptions: declineOptions, ...texts } = declineGuestUpdateModalStrings('')
  const kind = { isUpdateRequested: true, isCustomOffer: false }
  await go('DeclineRequestForm', { bookingId, declineOptions, ...kind, ...texts })
  const button = await screen.findByTestId('declineBookingBtn')
  const isDisabled = () => button.getAttribute('aria-disabled') === 'true'
  // If the stored key were accepted, the button would be enabled here with no option visibly
  // chosen.
  expect(isDisabled()).toBe(true)
  // Choosing an option from the current list replaces the stored key and makes the form usable.
  fireEvent.click(screen.getByText(declineOptions[0].label))
  expect(isDisabled()).toBe(false)
})

test('a guest who returns to an open booking sees that a payment has become overdue', async () => {
  await renderFor('guest-4')
  const booking = findBooking('ACTIVE', { isInstant: true })
  await go('ManageBooking', { bookingId: booking.id })
  await screen.findByText('Your booking is confirmed')
  // The state changes on the server while the page is open, and the app isn't told.
  Object.assign(booking, { state: 'SETTLE_BALANCE_REQUIRED', secondPaymentOn: new Date() })
  // Stands for the user's return to the app, which makes the open screen load its booking again.
  fireEvent(document, new Event('visibilitychange'))
  await screen.findByText(/^A payment of .+ is overdue/)
})

test('a guest whose app stayed open during the event is asked for a review', async () => {
  const { dispatch } = await renderFor('guest-4')
  const booking = findBooking('ACTIVE')
  // A shallow copy is enough, as the test replaces whole fields and doesn't change nested objects.
  const before = { ...booking }
  // Simulates a response from before the event: no reviews are owed yet. The page must not rely on
  // it once the booking has been executed, and has to ask the server again.
  await act(async () => void dispatch(getProfileTransactSuccess({ data: [], message: '' })))
  await go('ManageBooking', { bookingId: booking.id })
  await screen.findByText('Your booking is confirmed')
  Object.assign(booking, { state: 'EXECUTED', owedReviews: { GUEST: { timesSkipped: 0 } } })
  fireEvent(document, new Event('visibilitychange'))
  await screen.findByText('Leave a Review')
  // `Object.assign` can't remove a field that the copy lacks, so `owedReviews` is cleared
  // explicitly. Other tests look for an active booking and need this one back in that state.
  Object.assign(booking, before, { owedReviews: undefined })
})

test('a day that is being edited replaces itself, also if the booking gains an earlier one', async () => {
  await renderFor('guest-4')
  const booking = findBooking('ACTIVE')
  const [day] = scheduleOf(booking)
  // One day before the booking starts, so that the new day sorts ahead of the one being edited.
  const previousDate = TimeUtils.parseDate(subDays(booking.start, 1))
  await go('GuestUpdateBooking', { bookingId: booking.id })
  fireEvent.click(await screen.findByTestId('dateLbl'))
  const dates = () => screen.getAllByTestId('dateLbl').map(({ textContent }) => textContent)
  // The label of the day whose editor is now open. It is the first in the list at this point.
  const [edited] = dates()
  // The edited day moves from position 0 to position 1. An editor that remembers only the position
  // would now save over the wrong day.
  booking.schedule = [
    { start: { ...day.start, date: previousDate }, end: { ...day.end, date: previousDate } },
    day,
  ]
  fireEvent(document, new Event('visibilitychange'))
  await waitFor(() => expect(dates()).toHaveLength(2))

  // Picks the same date that the day had before, so its label should come out unchanged.
  fireEvent.click(await screen.findByTestId(format(booking.start, 'yyyy-MM-dd')))
  // The click is repeated until the form is back, because a single click may come before the
  // button can be used.
  await waitFor(() => {
    fireEvent.click(screen.getByTestId('submitDateTimeBtn'))
    expect(CurrentRoute()).toBe('GuestUpdateBookingForm')
  })
  // Position 1 still shows the edited day, and position 0 the added one. Had the edit replaced
  // position 0, both would show the same label.
  expect(dates()[1]).toBe(edited)
  expect(dates()[0]).not.toBe(edited)
  booking.schedule = undefined
})

test('an earlier payment error is not shown again when the guest retries', async () => {
  const { dispatch } = await renderFor('guest-4')
  const { id: bookingId } = findBooking('SETTLE_BALANCE_REQUIRED')
  const messages: unknown[] = []
  // Collects the messages from before the screen opens. The subject can emit an empty value, hence
  // the `?.`.
  const stop = ToastSubject$.subscribe((toast) => messages.push(toast?.content))
  // Puts the failure of an earlier attempt into the store, as if the guest had tried to pay
  // before.
  const failure = requestBookingUpdateFailure({ bookingId, message: 'Refused' })
  await act(async () => void dispatch(failure))
  await go('ManageBooking', { bookingId })
  await screen.findByText('Update payment method')
  await go('SettlePayment', { bookingId })
  // Waiting for the pay button makes sure that the screen has had its chance to show the message;
  // an earlier check would prove little.
  await screen.findByTestId('confirmAndPayBtn')
  expect(CurrentRoute()).toBe('SettlePayment')
  stop()
  expect(messages).not.toContain('Refused')
})

/** Sets one field to null wherever it occurs, and appends null to every list. */
const withNulls = (field: string) => {
  // Walks through a response and copies it. With the field `meta`, `{ meta: 1, list: [2] }`
  // becomes `{ meta: null, list: [2, null] }`.
  const addNulls = (value: unknown): unknown => {
    // Arrays come first, since `typeof` calls them objects, too. `null` needs its own test on the
    // next line for the same reason.
    if (Array.isArray(value)) return [...value.map(addNulls), null]
    if (typeof value !== 'object' || value === null) return value
    const entries = Object.entries(value).map(([key, part]) => [
      key,
      key === field ? null : addNulls(part),
    ])
    return Object.fromEntries(entries)
  }
  return addNulls
}

test.each(['charge_str', 'meta', 'calculations', 'details'])(
  'a receipt without %s is rendered, or shows a load error',
  async (field) => {
    await renderFor('guest-4')
    const bookingId = findBooking('ACTIVE').id
    // The path `/` matches any request, so the field is missing from all the responses that
    // follow.
    server.control.rewrite('/', withNulls(field))
    await go('ManageBooking', { bookingId })
    // Without `details`, the booking's page itself fails, and there is no receipt to open.
    if (field === 'details') return void (await waitFor(() => expect(findRetry()).toBeDefined()))
    fireEvent.click(await screen.findByText('View Receipt'))
    // A receipt can do without `charge_str` and `meta`, but not without `calculations`, where the
    // amounts are missing.
    if (field !== 'calculations') return void (await screen.findAllByText('Total'))
    await waitFor(() => expect(findRetry()).toBeDefined())
    // An offer without a price can't be accepted.
    const { id: offerId } = findBooking('OFFER_SUBMITTED')
    await openScreen('BookingDetails', { bookingId: offerId, showUpdateRequest: true })
    await waitFor(() => expect(findRetry()).toBeDefined())
    expect(screen.queryByTestId('acceptBookingBtn')).toBeNull()
  },
)

test('an offer starts with the number of people who are booked', async () => {
  const { id: bookingId, attendees, listing } = findBooking('ACTIVE')
  await renderFor(listing.ownerId)
  await openScreen('CustomOfferStack', { bookingId })
  const row = await screen.findByTestId('attendeeValueLbl')
  // The field is filled after the booking has loaded, so the test waits for the number and not
  // just for the row.
  await waitFor(() => expect(row.textContent).toBe(String(attendees)))
})

test.each([
  ['the list price', undefined, '1240'],
  ['another price', 90, '90'],
  ['nothing', 0, '0'],
])('an offer starts with the agreed menu: %s', async (_name, menuPrice, shown) => {
  // The cases are no agreed price, an agreed 90 and an agreed 0. The last one guards against
  // treating 0 as missing, which would bring back the list price of 1240.
  const booking = findBooking('ACTIVE')
  const before = { ...booking }
  const listing = listings.find(({ id }) => id === '10039')!
  const terms = { hours: 4, subtotal: 1240, cleaning: 0, gratuityPercent: 20 }
  // Leaving out `agreed` altogether is what makes the offer fall back to the list price.
  const agreed = menuPrice === undefined ? undefined : { ...terms, menu: menuPrice }
  Object.assign(booking, { listing, hours: 4, agreed })
  // The host has removed a second menu.
  const menu = addOnsOf(listing).find(({ type }) => type === 'included')!
  // Differs from the first menu by its ID and its price of 300, so a mix-up of the two would show
  // in the fields.
  const removed = { ...menu, _id: 'bar', unit_cost: 300 }
  server.state.inventories.set(listing.id, [...addOnsOf(listing), removed])
  await renderFor(listing.ownerId, listingsWatchers)
  await openScreen('CustomOfferStack', { bookingId: booking.id })
  const fields = await screen.findAllByTestId<HTMLInputElement>('prepaidMenuTotalTxt')
  // The first field follows the agreement. The second menu was not agreed on, so it starts at 0
  // and not at its own 300.
  expect(fields.map(({ value }) => value)).toEqual([shown, '0'])
  Object.assign(booking, before)
})

test('a guest can accept the rules of a space whose page does not load', async () => {
  // `listingsWatchers` are not passed here, so the checkbox has to appear from the data of the
  // booking alone.
  await renderFor('guest-4')
  const { id: bookingId } = findBooking('OFFER_SUBMITTED')
  await openScreen('BookingDetails', { bookingId, showUpdateRequest: true })
  await screen.findByTestId('hostRulesAcceptanceCheckbox')
})

test('a changed offer is not shown with its previous amounts if the new ones do not load', async () => {
  const { dispatch } = await renderFor('guest-4')
  const offer = findBooking('OFFER_SUBMITTED')
  const { id: bookingId, attendees } = offer
  await openScreen('BookingDetails', { bookingId, showUpdateRequest: true })
  await screen.findByTestId('acceptBookingBtn')
  // One more attendee makes this a different offer from the one on the screen.
  offer.attendees = attendees + 1
  // The booking loads again, but the request for its amounts fails. That is the moment when old
  // amounts could be shown next to a new offer.
  server.control.failNext(`/v1/contracts/${bookingId}/current_and_previous`, 400)
  await act(async () => void dispatch(getActiveBookingRequest({ bookingId })))
  await waitFor(() => expect(findRetry()).toBeDefined())
  // The guest must not be able to accept an offer whose price isn't known.
  expect(screen.queryByTestId('acceptBookingBtn')).toBeNull()
  // `failNext` has been used up by the first request, so the retry succeeds and the button
  // returns.
  fireEvent.click(findRetry()!)
  await screen.findByTestId('acceptBookingBtn')
  offer.attendees = attendees
})

test('no more taxes can be added to an add-on after the server has rejected one', async () => {
  const { id: bookingId, listing } = findBooking('ACTIVE')
  const { dispatch, getState } = await renderFor(listing.ownerId)
  await openScreen('CustomOfferStack', { bookingId })
  await screen.findByTestId('attendeeValueLbl')
  // Builds an add-on from the smallest record that the server could send. Its ID gives the form
  // its key, `addOn/piano`.
  const [item] = addOnsConverter([{ _id: 'piano' }])
  await go('CreateAddon', { item })
  fireEvent.click(await screen.findByText('All guests'))
  const more = await screen.findByText('Add a tax')
  const key = 'addOn/piano'
  // The failure has to carry the current visit of the form, so it is read from the store and not
  // made up.
  const { visit } = selectForm(getState(), key)
  const sent = { id: '1', values: {}, initialValues: {} }
  await act(async () => void dispatch(formSaveFailed({ key, visit, message: getTaxError(), sent })))
  // The click must bring up the error that the server gave, although the form hasn't been sent
  // again.
  fireEvent.click(more)
  await screen.findByText(getTaxError())
})

/** The retry button of the top screen: those below it are inert, and may have one, too. */
const findRetry = () =>
  screen.queryAllByText('Try again').find((button) => !button.closest('[inert]'))

test('a host can retry after the categories of add-ons have failed to load', async () => {
  const { id: bookingId, listing } = findBooking('ACTIVE')
  await renderFor(listing.ownerId)
  await openScreen('CustomOfferStack', { bookingId })
  await screen.findByTestId('attendeeValueLbl')
  server.control.failNext('/v1/env/addons')
  // Opened without an item, the screen starts a new add-on, for which the host needs the
  // categories.
  await go('CreateAddon', {})
  await waitFor(() => expect(findRetry()).toBeDefined())
  fireEvent.click(findRetry()!)
  await screen.findAllByText('Food and drinks')
})

/** Opens the first add-on of a host's space, on the way to an offer. */
async function openAddOn() {
  // Goes through the offer, since that is where the add-ons of the space get loaded.
  const { id: bookingId, listing } = findBooking('ACTIVE')
  const { getState } = await renderFor(listing.ownerId)
  await openScreen('CustomOfferStack', { bookingId })
  // Flattens the add-ons of whichever spaces are in the store, so the test needn't know the key of
  // the listing. A space without data counts as empty.
  const listAddOns = () =>
    Object.values(getState().spaceAddOns).flatMap((space) => space?.addOns ?? [])
  await waitFor(() => expect(listAddOns()).not.toEqual([]))
  const [item] = listAddOns()
  await go('CreateAddon', { item })
  return { item, getState }
}

test('an add-on that is reopened while its save is pending still shows the new values', async () => {
  const { item, getState } = await openAddOn()
  // Looks the field up anew each time, because switching between the two choices may replace the
  // element.
  const findPrice = () => screen.findByTestId<HTMLInputElement>('priceTxt')
  // Typed while the price is still for this guest. After the switch to all guests, the field has
  // to take over the 80.
  fireEvent.change(await findPrice(), { target: { value: '80' } })
  fireEvent.click(await screen.findByText('All guests'))
  await screen.findAllByText('Food and drinks')
  expect((await findPrice()).value).toBe('80')
  // A price that is typed for all guests stays.
  fireEvent.change(await findPrice(), { target: { value: '60' } })
  // From here on, the two prices are separate: 60 for all guests doesn't overwrite the 80 for this
  // guest, and switching back and forth loses neither.
  for (const [guests, price] of [
    ['This guest', '80'],
    ['All guests', '60'],
  ]) {
    fireEvent.click(screen.getByText(guests))
    expect((await findPrice()).value).toBe(price)
  }
  const findName = () => screen.findByTestId<HTMLInputElement>('itemNameTxt')
  fireEvent.change(await findName(), { target: { value: 'Grand piano' } })
  // Holds the save back until `sendResponses` is called, so that the form can be closed and
  // reopened while the save is pending.
  const sendResponses = server.control.holdRequests('POST /v1/inventory/item/')
  fireEvent.click(screen.getByTestId('saveItemBtn'))
  await act(async () => GoBack())
  // `item` still has the old name. If the form relied on it alone, the new name would seem lost.
  await go('CreateAddon', { item })
  const name = await findName()
  sendResponses()
  // After the save, the typed values are dropped from the form, so the name has to come from the
  // saved add-on. This is the step where the old name could reappear.
  await waitFor(() => expect(selectForm(getState(), `addOn/${item._id}`).values).toEqual({}))
  expect(name.value).toBe('Grand piano')
})

test('a typed fee is parsed again when its unit changes, and saved as it is shown', async () => {
  const { item } = await openAddOn()
  fireEvent.click(await screen.findByText('All guests'))
  await screen.findAllByText('Food and drinks')
  fireEvent.change(screen.getByTestId('priceTxt'), { target: { value: '80' } })
  // In dollars, 8.875 is rounded to cents, both in the field and in the saved amount. As a
  // percentage it keeps its digits and is saved as a fraction, 0.08875. The last case starts in
  // dollars and then switches, so it fails if the value has been rounded before the switch.
  const cases = [
    { typed: '1,250', units: '$', shown: '1,250', saved: 1250 },
    { typed: '1,250.50', units: '$', shown: '1,250.50', saved: 1250.5 },
    { typed: '8.875', units: '$', shown: '8.88', saved: 8.88 },
    { typed: '8.875', units: '$%', shown: '8.875', saved: 0.08875 },
  ]
  for (const [index, { typed, units, shown }] of cases.entries()) {
    fireEvent.click(await screen.findByText('Add a fee'))
    const name = screen.getAllByPlaceholderText('Fee name')[index]
    fireEvent.change(name, { target: { value: `Fee ${index}` } })
    const field = () => screen.getAllByLabelText<HTMLInputElement>(/^Fees [$%]$/)[index]
    // Enters the text one character at a time, as a user would, so half-typed values such as `1,`
    // must survive, too. The field is read again for each character, because the app may have
    // changed its value.
    for (const key of typed) fireEvent.change(field(), { target: { value: field().value + key } })
    const choice = screen.getAllByRole('radiogroup', { name: '$ / %' })[index]
    for (const unit of units) fireEvent.click(within(choice).getByText(unit))
    expect(field().value).toBe(shown)
  }
  fireEvent.click(screen.getByTestId('saveItemBtn'))
  const path = `/v1/inventory/item/${item._id}`
  await waitFor(() => expect(server.control.received(path).at(-1)?.body).toBeDefined())
  // Compares the amounts in order and their number, while other properties of the charges may be
  // present.
  expect(server.control.received(path).at(-1)?.body).toMatchObject({
    additional_charges: cases.map(({ saved }) => ({ amount: saved })),
  })
})

test.each(['BookingDetails', 'GuestUpdateBooking', 'SettlePayment', 'CustomOfferStack'])(
  '%s can be closed if its booking does not load',
  async (name) => {
    await renderFor('guest-4')
    // The route that closing the screen has to lead back to.
    const before = CurrentRoute()
    // Fails the request that loads the booking, so the screen has nothing but its error and its
    // way out.
    server.control.failNext('/v1/bundles/bookings-inbox', 400)
    await openScreen(name, { bookingId: findBooking('ACTIVE').id })
    await waitFor(() => expect(findRetry()).toBeDefined())
    fireEvent.click(screen.getByRole('button', { name: 'Go back' }))
    await waitFor(() => expect(CurrentRoute()).toBe(before))
  },
)

// Each row names a screen, the part that is set to null, the state of the booking and the start of
// the paths whose responses are changed.
test.each([
  ['BookDetailsScreen', 'listing', 'ACTIVE', '/'],
  ['GuestUpdateBooking', 'listing', 'ACTIVE', '/v1/bundles'],
  ['CustomOfferStack', 'listing', 'ACTIVE', '/v1/bundles'],
  ['BookingDetails', 'contracts', 'CANCELLED', '/v1/contracts'],
])('%s without its %s shows a load error', async (name, part, state, path) => {
  await renderFor('guest-4')
  server.control.rewrite(path, withNulls(part))
  await openScreen(name, { bookingId: findBooking(state).id })
  await waitFor(() => expect(findRetry()).toBeDefined())
  // Removes the rewriting, so that the retry gets complete data.
  server.control.reset()
  fireEvent.click(findRetry()!)
  // Checks both at once: a missing retry button alone could also mean that the screen is still
  // loading.
  await waitFor(() =>
    expect([findRetry(), screen.queryByRole('progressbar')]).toEqual([undefined, null]),
  )
})
