import type { Action } from '@reduxjs/toolkit'
import { put, select } from 'typed-redux-saga'
import { IDLE } from 'app/basics/constants'
import { localized } from 'app/i18n/localized'
import type { TextKey } from 'app/i18n/textKeys'
import type { FormName } from 'app/services/forms/formTitles'
import { formWorker } from 'app/services/forms/formWorker'
import { sendOnce } from 'app/services/server/sendOnce'
import { worker } from 'app/services/state/worker'
import { assertTermsUnchanged, type AgreedTerms } from './agreedTerms'
import { BookingChangedError } from './BookingChangedError'
import { bookingMatches } from './bookingMatches'
import type { BookingPredicate } from './bookingPredicates'
import { bookingsApi } from './bookingsRequests'
import { selectBookingLoadStatus, selectBookingStatus } from './bookingsSelectors'
import { getActiveBookingRequest, setActiveBookingLoading } from './bookingsSlice'
import { readVersion } from './describeTerms'
import { requestOnBooking } from './requestOnBooking'

/** Refetches a booking after a change, if a screen shows it. */
export function* reloadBooking(bookingId: string) {
  const isShown = (yield* select(selectBookingLoadStatus, bookingId)) !== IDLE
  if (isShown) yield* put(getActiveBookingRequest({ bookingId }))
}

/** Sends a decision on a booking (idempotent update). If the response is lost, `isDone` checks the booking for it. */
export const sendDecision = <Result>(
  bookingId: string,
  isDone: BookingPredicate,
  send: () => Promise<Result>,
) => requestOnBooking(bookingId, () => sendOnce(send, () => bookingMatches(bookingId, isDone)))

/**
 * Throws if what is pending isn't what the user has read (`seen`, by `readVersion`): the other side may have withdrawn
 * it, and sent another one.
 */
export function* assertSamePending(bookingId: string, seen: AgreedTerms) {
  const status = yield* select(selectBookingStatus, bookingId)
  yield* assertTermsUnchanged({
    shown: seen,
    refetch: () => bookingsApi.getBookingApi(bookingId),
    read: (booking) =>
      booking.details?.obj_state === status
        ? readVersion(booking)
        : // Passes: nothing is pending any more. The server rejects the decision, and the app says why.
          seen,
  })
}

type Decision = Action & { payload: { bookingId: string } }

/** Wraps a worker that changes a booking: refetches the booking afterwards, even if the change has failed. */
const withRefetch = <A extends Decision>(decide: (action: A) => Generator) =>
  function* (action: A) {
    const { bookingId } = action.payload
    yield* put(setActiveBookingLoading({ bookingId }))
    try {
      yield* decide(action)
    } finally {
      yield* reloadBooking(bookingId)
    }
  }

/** The worker of a decision without a form. Its errors are shown as those of any `worker`. */
export const bookingDecision = <A extends Decision>(
  location: string,
  decide: (action: A) => Generator,
) => worker<A>(location, withRefetch(decide))

/** The worker of a decision that the user submits in a form about the booking. */
export function bookingForm<A extends Decision>(
  location: string,
  form: FormName,
  decide: (action: A) => Generator,
  /** The text key of the error message. */
  failure: TextKey = 'common.exceptions.something_went_wrong',
) {
  const change = withRefetch(decide)
  return formWorker<A>(
    location,
    ({ payload }) => `${form}/${payload.bookingId}`,
    function* (action) {
      try {
        yield* change(action)
      } catch (error) {
        if (error instanceof BookingChangedError) return error.message
        throw error
      }
    },
    () => localized(failure),
  )
}
