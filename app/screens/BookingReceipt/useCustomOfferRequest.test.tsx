/*
 * Runs the hook against a real store, with a saga that counts the acceptances, to see which totals
 * a guest without a card can accept.
 */
import { act, renderHook } from '@testing-library/react'
import { Provider } from 'react-redux'
import { takeEvery } from 'redux-saga/effects'
import {
  acceptOfferRequest,
  getPaymentOptionsSuccess,
  toggleOfferCredits,
} from 'app/screens/CustomOffer/customOfferSlice'
import { startTestStore } from 'app/store/startTestStore'
import { useCustomOfferRequest } from './useCustomOfferRequest'

const bookingId = 'b1'

// With credits switched off, a total of 20 needs a card although 25 is available. With them on, 26
// is still 1 more than they cover.
test.each([
  ['accepts a refund', -20, false, 1],
  ['accepts an offer that costs nothing', 0, false, 1],
  ['can’t accept an offer that costs something', 20, false, 0],
  ['can’t accept an offer that credits pay in part', 26, true, 0],
])('a guest without a card %s', async (_name, total, isApplied, sent) => {
  // Called once for each dispatched `acceptOfferRequest`.
  const onRequest = jest.fn()
  const store = startTestStore([takeEvery(acceptOfferRequest, onRequest)])
  const details = { subtotal_cv_credit: 25 }
  store.dispatch(getPaymentOptionsSuccess({ bookingId, guest_payment_method_details: details }))
  store.dispatch(toggleOfferCredits({ bookingId, isApplied }))
  const { result } = renderHook(() => useCustomOfferRequest(bookingId), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  })
  // The request waits for the device id before it dispatches, so it has to be awaited inside
  // `act`.
  await act(async () => void (await result.current.requestToAcceptOffer({ total, terms: '' })))
  expect(onRequest).toHaveBeenCalledTimes(sent)
})
