import type { Action } from '@reduxjs/toolkit'
import { put, select } from 'typed-redux-saga'
import { IDLE } from 'app/basics/constants'
import { localized } from 'app/i18n/localized'
import type { TextKey } from 'app/i18n/textKeys'
import type { FormName } from 'app/services/forms/formTitles'
import { formWorker } from 'app/services/forms/formWorker'
import { sendOnce } from 'app/services/server/sendOnce'
import { worker } from 'app/services/state/worker'
import { BookingChangedError } from './BookingChangedError'
import { bookingMatches } from './bookingMatches'
import type { BookingPredicate } from './bookingPredicates'
import { selectBookingLoadStatus } from './bookingsSelectors'
import { getActiveBookingRequest, setActiveBookingLoading } from './bookingsSlice'
import { requestOnBooking } from './requestOnBooking'

/** Reads a booking anew after work on it, as long as somebody looks at it. */
export function* reloadBooking(bookingId: string) {
  const isShown = (yield* select(selectBookingLoadStatus, bookingId)) !== IDLE
  if (isShown) yield* put(getActiveBookingRequest({ bookingId }))
}

/** Sends a decision on a booking, which tells whether only the answer has been lost. */
export const sendDecision = <Answer>(
  bookingId: string,
  isDone: BookingPredicate,
  send: () => Promise<Answer>,
) => requestOnBooking(bookingId, () => sendOnce(send, () => bookingMatches(bookingId, isDone)))

type Decision = Action & { payload: { bookingId: string } }

/** Work that changes a booking. Whatever comes of it, the booking is read anew. */
const changing = <A extends Decision>(decide: (action: A) => Generator) =>
  function* (action: A) {
    const { bookingId } = action.payload
    yield* put(setActiveBookingLoading({ bookingId }))
    try {
      yield* decide(action)
    } finally {
      yield* reloadBooking(bookingId)
    }
  }

/** A decision that no form holds. Its refusal is told as any other worker's. */
export const bookingDecision = <A extends Decision>(
  location: string,
  decide: (action: A) => Generator,
) => worker<A>(location, changing(decide))

/** A decision that a form about the booking holds. */
export function bookingForm<A extends Decision>(
  location: string,
  form: FormName,
  decide: (action: A) => Generator,
  /** What is said of a failure. */
  failure: TextKey = 'common.exceptions.something_went_wrong',
) {
  const change = changing(decide)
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
