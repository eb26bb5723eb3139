import { keptWhileShown } from 'app/services/state/keptById'
import { inquiryReducer } from './inquirySlice'
import { newBookingReducer } from './newBookingReducer'

export const newBookingReducers = {
  createBooking: keptWhileShown('listingId', newBookingReducer),
  inquiry: inquiryReducer,
}
