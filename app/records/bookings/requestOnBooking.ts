import { call, put, select } from 'typed-redux-saga'
import type { FormKey } from 'app/services/forms/formTitles'
import { setFormError } from 'app/services/forms/setFormError'
import { classifyError } from 'app/services/server/classifyError'
import { BookingChangedError } from './BookingChangedError'
import { bookingsApi } from './bookingsRequests'
import { selectBooking } from './bookingsSelectors'
import { getActiveBookingSuccess } from './bookingsSlice'
import { explainChange } from './explainChange'
import { getBookingErrorReason } from './getBookingErrorReason'

/** Undefined if this fails too: the first error is shown. */
const refetchBooking = (bookingId: string) =>
  bookingsApi.getBookingApi(bookingId).then(
    ({ data }) => data,
    () => undefined,
  )

/**
 * Sends a request about a booking. On a 409 (the booking has changed in the meantime) it refetches the booking, and
 * throws an error that names its new state.
 */
export function* requestOnBooking<Result>(bookingId: string, request: () => Promise<Result>) {
  const previous = yield* select(selectBooking, bookingId)
  try {
    return yield* call(request)
  } catch (error) {
    const booking = classifyError(error) === 'conflict' && (yield* call(refetchBooking, bookingId))
    const text = booking && explainChange(previous, booking)
    // The conflict may have another cause, such as another booking at that time.
    if (!text) throw error
    yield* put(getActiveBookingSuccess({ bookingId, data: booking, message: '' }))
    throw new BookingChangedError(text, { cause: error })
  }
}

/** Fetches a price for the values of an open form. On a 409 the form shows the error, before it is submitted. */
export function* requestForForm<Result>(
  key: FormKey,
  bookingId: string,
  request: () => Promise<Result>,
) {
  try {
    return yield* requestOnBooking(bookingId, request)
  } catch (error) {
    if (classifyError(error) === 'conflict')
      yield* setFormError(key, getBookingErrorReason(error) || undefined)
    throw error
  }
}
