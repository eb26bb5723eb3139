/*
 * Maps the state keys of the booking and the inquiry to their reducers, the booking's wrapped by
 * `keptWhileShown` with `listingId`.
 */
import { keptWhileShown } from 'app/services/state/keptById'
import { inquiryReducer } from 'app/records/bookingInProgress/inquirySlice'
import { newBookingReducer } from 'app/records/bookingInProgress/newBookingReducer'

export const newBookingReducers = {
  createBooking: keptWhileShown('listingId', newBookingReducer),
  inquiry: inquiryReducer,
}
