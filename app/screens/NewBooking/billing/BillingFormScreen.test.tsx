/*
 * Runs the billing form in a real navigator, with the sagas and a test server behind it, so that
 * validation, saving and navigation are tested together. Each test signs in as a user whose data
 * on the server sets the scene: no address, a full one, a host, or a guest with an offer. openForm
 * must come first, as it waits for the stored address before it opens the form. The helpers then
 * type, pick and save through test ids, and results are read from the screen, the store or the
 * server.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react'
import { CurrentRoute, GoBack, Navigate } from 'app/navigation/navigationService'
import { DialogHost } from 'app/platform/views/dialog'
import { findContract } from 'app/records/bookings/activeBookingTerms'
import { selectBooking } from 'app/records/bookings/bookingsSelectors'
import { getActiveBookingRequest } from 'app/records/bookings/bookingsSlice'
import { fetchBillingRequest } from 'app/records/fees/feesSlice'
import { setSession } from 'app/screens/Auth/authSlice'
import { bookingsWatchers } from 'app/screens/Bookings/bookingsState'
import { hostCalendarSagas } from 'app/screens/HostCalendar/hostCalendarState'
import { manageBookingWatchers } from 'app/screens/ManageBooking/manageBookingState'
import { billingSaga } from 'app/screens/NewBooking/checkoutState'
import { startTestServer } from 'app/services/startTestServer'
import { recordOpened } from 'app/services/state/keptById'
import { postContextToState } from 'app/session/userSlice'
import { renderNavigator } from 'app/store/renderNavigator'
import { forAllTests } from 'server/forAllTests'

const server = forAllTests(startTestServer)

/**
 * The optional booking id is passed to the form as the offer that the new address concerns.
 */
async function openForm(userId: string, offeredBookingId?: string) {
  // Each group of sagas answers the requests of one area. Without them the dispatched requests
  // would have no effect.
  const watchers = [
    ...billingSaga,
    ...bookingsWatchers,
    ...hostCalendarSagas,
    ...manageBookingWatchers,
  ]
  const store = await renderNavigator({ watchers })
  // Error messages appear in a dialog, which is rendered beside the navigator.
  render(<DialogHost />)
  const session = await server.signIn(userId)
  await act(async () => {
    store.dispatch(setSession(session))
    store.dispatch(postContextToState({ credentials: { ssoId: userId } }))
    store.dispatch(fetchBillingRequest())
  })
  // Opening the form earlier would test it before the address is known.
  await waitFor(() => expect(store.getState().fees.billingAddress.hasFetched).toBe(true))
  await act(async () => Navigate('BillingFormScreen', { offeredBookingId }))
  await screen.findByTestId('addressTxt')
  return store
}

const type = (id: string, value: string) =>
  fireEvent.change(screen.getByTestId(id), { target: { value } })
const save = () => fireEvent.click(screen.getByTestId('saveAddBtn'))

/**
 * Picking opens another screen. Waiting for the form's route makes sure that its fields are there
 * for the next step.
 */
async function pick(button: string, name: string) {
  fireEvent.click(screen.getByTestId(button))
  fireEvent.click(await screen.findByText(name))
  await waitFor(() => expect(CurrentRoute()).toBe('BillingFormScreen'))
}

/**
 * Waits until the dialog is gone, so that a later check can't find the old message.
 */
async function expectError(text: string) {
  save()
  await screen.findByText(text)
  fireEvent.click(screen.getByText('OK'))
  await waitFor(() => expect(screen.queryByText(text)).toBeNull())
}

test('a first address is validated by the rules of its country, and kept if saving fails', async () => {
  // The errors come one at a time: street, country, state, then post code. Country and state are
  // picked in between because the state button depends on the country, and "300" is one digit
  // short of an Australian post code.
  await openForm('guest-1')
  await expectError('Please enter a street address')
  type('addressTxt', '1 Bourke Street')
  type('cityTxt', 'Melbourne')
  await expectError('Please select a country')
  await pick('countryRegionBtn', 'Australia')
  await expectError('Please select a state/territory')
  await pick('stateBtn', 'Victoria')
  type('zipCodeTxt', '300')
  await expectError('Please enter a valid post code')
  type('zipCodeTxt', '3000')

  // The next request to this path fails once, so the second save below can succeed.
  server.control.failNext('/v1/fees', 400)
  save()
  // The count covers the whole test, so the saves that validation rejected must not have sent
  // anything.
  await waitFor(() => expect(server.control.received('/v1/fees/profiles/guest-1')).toHaveLength(2))
  expect(await screen.findByDisplayValue('1 Bourke Street')).toBeTruthy()
  save()
  // A screen that is opened during the save stays open.
  await act(async () => Navigate('NotificationSettings'))
  await waitFor(() => expect(server.state.feeProfiles.get('guest-1')).toHaveLength(1))
  expect(CurrentRoute()).toBe('NotificationSettings')
  await act(async () => GoBack())
  // The form closes by itself once it is in front again, as its save has finished in the meantime.
  await waitFor(() => expect(CurrentRoute()).not.toBe('BillingFormScreen'))
  // The server gets the codes VIC and AU, although the guest picked names.
  expect(server.state.feeProfiles.get('guest-1')).toMatchObject([
    { type: 'BILLING', state: 'VIC', country: 'AU', zip: '3000', has_full_address: true },
  ])
})

test('a full address can be saved only after a change', async () => {
  await openForm('guest-2')
  // Nothing has changed yet, so the button is disabled. One edited field enables it.
  expect(screen.getByTestId('saveAddBtn').getAttribute('aria-disabled')).toBe('true')
  type('addressTxt', '1 Main Street')
  expect(screen.getByTestId('saveAddBtn').getAttribute('aria-disabled')).toBeNull()
})

test('a host’s address stays in the country of their spaces', async () => {
  await openForm('host-1')
  // "Country" is the placeholder, so any other text means that a country has been filled in.
  await waitFor(() =>
    expect(screen.getByTestId('countryRegionValue').textContent).not.toBe('Country'),
  )
  expect(screen.getByTestId('countryRegionBtn').getAttribute('aria-disabled')).toBe('true')
})

test('an offer is priced with the new address, even if the form was closed before it was saved', async () => {
  const isOffered = ({ state, guestId }: { state: string; guestId: string }) =>
    state === 'HOST_UPDATE_REQUESTED' && guestId === 'guest-4'
  // The test relies on the server's data to hold such an offer for guest-4.
  const booking = server.state.bookings.find(isOffered)!
  const bookingId = booking.id
  const [american] = server.state.feeProfiles.get('guest-2')!
  // The offer starts with an American address while the guest's own profile is British, so the fee
  // can change when the new address is applied.
  booking.billing = american
  const british = { ...american, country: 'GB', state: '', zip: 'SW1A 1AA' }
  server.state.feeProfiles.set('guest-4', [british])
  const store = await openForm('guest-4', bookingId)
  // Gives undefined until the booking is in the store. The comparison below then throws, and
  // waitFor tries again.
  const readFee = () => {
    const contracts = selectBooking(store.getState(), bookingId)?.pending_contracts
    return findContract(contracts, 'MASTER')?.calculations?.guest?.fee
  }
  await act(async () => {
    store.dispatch(recordOpened({ bookingId }))
    store.dispatch(getActiveBookingRequest({ bookingId }))
  })
  await waitFor(() => expect(readFee()).toBeGreaterThan(0))
  const fee = readFee()!
  type('addressTxt', '1 High Street')
  // Holding the responses keeps the save pending while the form is closed. Without this it might
  // finish first, and the case would not be tested.
  const releaseResponses = server.control.holdRequests('/v1/fees')
  save()
  await act(async () => GoBack())
  releaseResponses()
  // The fee read before the change is the base: 50 would have to become 60.
  await waitFor(() => expect(readFee()).toBeCloseTo(fee * 1.2))
})
