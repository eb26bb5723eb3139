/*
 * Tests the polling of a booking change against a test server: a trigger is dispatched, the saga
 * polls the booking, and the outcome is read from the store. The cases share one store, one
 * signed-in guest and one booking, so each case sets the booking up again before its trigger.
 */
import { waitFor } from '@testing-library/dom'
import { checkCCState, checkRequestStatus } from 'app/screens/NewBooking/bookingAuthTriggers'
import { selectBookingChange } from 'app/screens/UpdateBooking/updateBookingSelectors'
import { resetGuestUpdate } from 'app/screens/UpdateBooking/updateBookingSlice'
import { startTestServer } from 'app/services/startTestServer'
import { recordOpened } from 'app/services/state/keptById'
import { forAllTests } from 'server/forAllTests'
import { bookingAuthSaga } from './bookingAuthSaga'
import { startTestStore } from './startTestStore'

const server = forAllTests(startTestServer)
beforeAll(() => server.signIn('guest-1'))

const { dispatch, getState, stop } = startTestStore(bookingAuthSaga)
afterAll(stop)

test.each([
  ['the bank has authorised it', checkCCState, 'GUEST_UPDATE_REQUESTED', /^$/],
  ['the bank has declined it', checkCCState, 'GUEST_UPDATE_NO_AUTH', /payment/],
  ['the booking shows it', checkRequestStatus, 'GUEST_UPDATE_REQUESTED', /^$/],
])('a change is polled until %s', async (_end, trigger, state, error) => {
  const booking = server.state.bookings.find(({ guestId }) => guestId === 'guest-1')!
  // The server holds the final state before the polling starts, so nothing has to change during
  // the test.
  booking.state = state
  const bookingId = booking.id
  dispatch(recordOpened({ bookingId }))
  // For the worker this action means that the user has left the change, so it has to come before
  // the trigger.
  dispatch(resetGuestUpdate({ bookingId }))
  dispatch(trigger({ controlId: bookingId, bookingType: 'guestUpdate' }))
  await waitFor(() =>
    expect(selectBookingChange(getState(), bookingId)).toMatchObject({
      isUpdateComplete: state === 'GUEST_UPDATE_REQUESTED',
      updateErrorMessage: expect.stringMatching(error),
    }),
  )
})
