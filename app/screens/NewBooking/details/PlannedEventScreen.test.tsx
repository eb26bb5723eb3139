/*
 * Runs the details step inside the real navigator and store, and checks what survives navigation
 * and what triggers a new price. The first test follows one listing's alcohol answer through other
 * screens. The second counts pricing requests with a watcher of its own.
 */
import { act, fireEvent, screen } from '@testing-library/react'
import { takeEvery } from 'redux-saga/effects'
import { GoBack, Navigate } from 'app/navigation/navigationService'
import { selectAlcoholConsumed } from 'app/records/bookingInProgress/newBookingSelectors'
import { getBookingPricingNew } from 'app/records/bookingInProgress/reviewPricingSlice'
import { fetchBillingSuccess, updateBillingSuccess } from 'app/records/fees/feesSlice'
import { DEFAULT_LISTING } from 'app/records/listings/listingDetails'
import { getListingSuccess } from 'app/records/listings/listingsSlice'
import { recordOpened } from 'app/services/state/keptById'
import { renderNavigator } from 'app/store/renderNavigator'

test('the answer about alcohol is kept while another booking or the previous step is open', async () => {
  const store = await renderNavigator({ user: 'guest' })
  // The two listings differ in `full_service.active`, so an answer that leaked from one to the
  // other would show.
  const open = (_id: string, active: boolean) =>
    act(async () => {
      store.dispatch(recordOpened({ _id }))
      store.dispatch(getListingSuccess({ ...DEFAULT_LISTING, _id, full_service: { active } }))
    })
  await open('venue', true)
  await act(async () => Navigate('ListingScreen', { _id: 'venue' }))
  // Reads the store anew at each call, since a value taken once would miss later changes.
  const hasAlcohol = () => selectAlcoholConsumed(store.getState(), 'venue')
  await act(async () => Navigate('BookingDetailsScreen', { listingId: 'venue' }))
  expect(hasAlcohol()).toBe(true)
  fireEvent.click(screen.getByTestId('noBtn'))

  // The language screen covers the step while a second listing is opened, and going back must
  // still find No.
  await act(async () => Navigate('LanguageSelectScreen'))
  await open('loft', false)
  await act(async () => GoBack())
  expect(hasAlcohol()).toBe(false)

  // This time the step itself is left and opened again, so the control has to take its value from
  // the store.
  await act(async () => GoBack())
  await act(async () => Navigate('BookingDetailsScreen', { listingId: 'venue' }))
  expect(screen.getByTestId('noBtn').getAttribute('aria-checked')).toBe('true')
})

test('the price is refetched when a billing address is saved, not when it is loaded', async () => {
  let requests = 0
  const watchers = [takeEvery(getBookingPricingNew, () => void requests++)]
  const store = await renderNavigator({ user: 'guest', watchers })
  await act(async () => Navigate('BookingDetailsScreen', { listingId: 'loft' }))
  // Opening the step requests prices by itself, so the later checks compare with this count and
  // not with zero.
  const before = requests
  expect(before).toBeGreaterThan(0)
  // Both actions carry the same address, so only the kind of action can explain the extra request.
  const address = { _id: '1', country: 'FR' }
  await act(async () => store.dispatch(fetchBillingSuccess([address])))
  expect(requests).toBe(before)
  await act(async () => store.dispatch(updateBillingSuccess(address)))
  expect(requests).toBe(before + 1)
})
