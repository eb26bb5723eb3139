import { emptyReducer } from 'app/services/emptyReducer'

export const newBookingReducers = {
  createBooking: emptyReducer,
}
