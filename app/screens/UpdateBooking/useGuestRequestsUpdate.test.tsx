import { act, renderHook } from '@testing-library/react'
import { Provider } from 'react-redux'
import { takeEvery } from 'redux-saga/effects'
import { startTestStore } from 'app/store/startTestStore'
import { getUpdateBookingPricingSuccess, requestBookingUpdate } from './updateBookingSlice'
import { useGuestRequestsUpdate } from './useGuestRequestsUpdate'

const bookingId = 'b1'
const quote = (due_now: number, refund = 0) => ({
  master: { calculations: { guest: { payment: 50 }, update_difference: { due_now, refund } } },
})

test.each([
  ['sends a change that refunds something', { pending: quote(0, 20) }, false, 1],
  ['sends a change that costs nothing', { pending: quote(0) }, false, 1],
  ['can’t send a change that costs something', { pending: quote(20) }, false, 0],
  ['can’t send a change without a price', {}, false, 0],
  [
    'can’t send a change with which the second part is due',
    { pending: quote(0), remaining_sp_payment_required: true },
    false,
    0,
  ],
  ['can’t pay a balance', { pending: quote(0) }, true, 0],
])('a guest without a card %s', async (_name, response, settlingPayment, sent) => {
  const onRequest = jest.fn()
  const store = startTestStore([takeEvery(requestBookingUpdate, onRequest)])
  store.dispatch(getUpdateBookingPricingSuccess({ bookingId, ...response }))
  const booking = { details: { booking_id: bookingId } }
  const { result } = renderHook(() => useGuestRequestsUpdate(booking), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  })
  await act(() => result.current.requestToUpdateBooking({ settlingPayment }))
  expect(onRequest).toHaveBeenCalledTimes(sent)
})
