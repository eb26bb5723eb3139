/*
 * Drives the checkout through the real navigator and store to test what useCheckout does in
 * response to subjects and to state. Events are emitted on the subjects directly, as other parts
 * of the app would, and the results are read from the dialog host, the current route or a counting
 * watcher.
 */
import { act, render, screen } from '@testing-library/react'
import { takeEvery } from 'redux-saga/effects'
import { CurrentRoute, GoBack, Navigate } from 'app/navigation/navigationService'
import { DialogHost } from 'app/platform/views/dialog'
import { getStripeConfigsRequest } from 'app/records/bookingInProgress/checkoutSlice'
import { TransactProblemSubject$ } from 'app/screens/Account/TransactProblemSubject'
import { getEnvSuccess } from 'app/session/envSlice'
import { getProfileTransactSuccess } from 'app/session/profilesSlice'
import { renderNavigator } from 'app/store/renderNavigator'
import { CheckoutNavigationSubject$ } from './CheckoutNavigationSubject'

// The problem is emitted without a listing id, so focus alone decides whether this checkout
// reacts. The pending item in the profile matters too: with nothing missing, the hook reports a
// failure and opens no dialog.
test('a problem that prevents all bookings is shown by a checkout only while it is focused', async () => {
  const store = await renderNavigator({ user: 'guest' })
  render(<DialogHost />)
  await act(async () => {
    store.dispatch(getProfileTransactSuccess({ data: ['Pending Reviews'], message: '' }))
  })
  await act(async () => Navigate('CheckoutScreen', { listingId: 'loft' }))
  await act(async () => Navigate('LanguageSelectScreen'))
  const emitProblem = () =>
    act(async () => TransactProblemSubject$.next({ showTransactProblem: true }))
  await emitProblem()
  expect(screen.queryByRole('alertdialog')).toBeNull()
  // The same event after going back proves that the earlier silence came from the lost focus and
  // not from missing data.
  await act(async () => GoBack())
  await emitProblem()
  expect(await screen.findByRole('alertdialog')).toBeTruthy()
})

test('a guest without referrals returns to the home screen after a request', async () => {
  await renderNavigator({ user: 'guest' })
  // Read before the checkout opens, so the test does not depend on the name of the home screen.
  const home = CurrentRoute()
  await act(async () => Navigate('CheckoutScreen', { listingId: 'loft' }))
  // Without this check the test would also pass if the checkout had never opened.
  expect(CurrentRoute()).toBe('CheckoutScreen')
  // The listing id has to match that of the open checkout, or the event is ignored.
  await act(async () => CheckoutNavigationSubject$.next({ listingId: 'loft', route: 'ROOT' }))
  expect(CurrentRoute()).toBe(home)
})

test('a checkout requests the payment methods again when the payment key has arrived', async () => {
  const request = jest.fn()
  // Stands in for the real worker and counts the requests without sending any.
  const watchers = [takeEvery(getStripeConfigsRequest, request)]
  const store = await renderNavigator({ user: 'guest', watchers })
  await act(async () => Navigate('CheckoutScreen', { listingId: 'loft' }))
  expect(request).toHaveBeenCalledTimes(1)
  const data = { env: { stripe: { stripe_public_key: 'key' } }, corvantia: {} }
  // The key is a dependency of the effect that requests the methods, so its arrival alone triggers
  // the second request, with the screen still open.
  await act(async () => store.dispatch(getEnvSuccess({ data, message: '' })))
  expect(request).toHaveBeenCalledTimes(2)
})
