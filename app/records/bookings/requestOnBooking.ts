import { call, put, select } from 'typed-redux-saga'
import { localizedWithArgs } from 'app/i18n/localized'
import type { FormKey } from 'app/services/forms/formTitles'
import { setFormError } from 'app/services/forms/setFormError'
import { classifyError } from 'app/services/server/classifyError'
import { BookingChangedError } from './BookingChangedError'
import { bookingsApi } from './bookingsRequests'
import { selectBookingStatus } from './bookingsSelectors'
import { getActiveBookingSuccess } from './bookingsSlice'
import { formatBookingState } from './bookingTexts'
import { getBookingErrorReason } from './getBookingErrorReason'

/** Nothing where it can't be read: the failure that led to this look is the one to tell. */
const readAnew = (bookingId: string) =>
  bookingsApi.getBookingApi(bookingId).then(
    ({ data }) => data,
    () => undefined,
  )

/**
 * Asks the server for something about a booking. Where somebody else was quicker the booking is read anew, and
 * the failure says what it is by now.
 */
export function* requestOnBooking<Answer>(bookingId: string, ask: () => Promise<Answer>) {
  const previous = yield* select(selectBookingStatus, bookingId)
  try {
    return yield* call(ask)
  } catch (error) {
    const booking = classifyError(error) === 'conflict' && (yield* call(readAnew, bookingId))
    // Something else than the booking may be in the way, such as another one at that time.
    if (!booking || booking.details?.obj_state === previous) throw error
    yield* put(getActiveBookingSuccess({ bookingId, data: booking, message: '' }))
    const text = localizedWithArgs('manage_booking.has_changed', formatBookingState(booking))
    throw new BookingChangedError(text, { cause: error })
  }
}

/** Asks for the price of what an open form holds: with its booking gone, the form is refused unsent. */
export function* requestForForm<Answer>(
  key: FormKey,
  bookingId: string,
  ask: () => Promise<Answer>,
) {
  try {
    return yield* requestOnBooking(bookingId, ask)
  } catch (error) {
    if (classifyError(error) === 'conflict')
      yield* setFormError(key, getBookingErrorReason(error) || undefined)
    throw error
  }
}
