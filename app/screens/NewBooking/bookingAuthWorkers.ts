import { call } from 'typed-redux-saga'
import { reportFailure } from 'app/analytics/reportFailure'
import { localized } from 'app/i18n/localized'
import { bookingMatches } from 'app/records/bookings/bookingMatches'
import type { BookingPredicate } from 'app/records/bookings/bookingPredicates'
import { bookingsApi } from 'app/records/bookings/bookingsRequests'
import { reportBookingError } from 'app/records/bookings/reportBookingError'
import { pollUntil } from 'app/services/state/pollUntil'
import { waitForAuthorisation } from './payment/cardAuthorisation'

/** A change of a booking that the server has stored. */
type StoredChange = {
  /** Its name in error reports. */
  name: string
  /** Whether the booking shows that the server has completed the change. */
  isDone: BookingPredicate
  /** The country of the space. */
  country?: string
}

/** Why a change has failed, for the user. It is reported only if it has a location. */
type Failure = { message: string; location?: string }

type Wait = (bookingId: string, change: StoredChange) => Generator<unknown, Failure | null, unknown>

/** Creates a saga that waits for the outcome of a stored change. It returns the error message, if it has failed. */
const createOutcomeSaga = (step: string, wait: Wait) =>
  function* (bookingId: string, change: StoredChange) {
    try {
      const failure = yield* wait(bookingId, change)
      if (failure?.location) reportFailure(failure.location, new Error(failure.message))
      return failure?.message
    } catch (error) {
      const message = reportBookingError(`${change.name}.${step}`, error)
      // If only the polling has failed, the booking shows whether the change is complete.
      const isDone = () => bookingMatches(bookingId, change.isDone).catch(() => false)
      return (yield* call(isDone)) ? undefined : message
    }
  }

/** Waits until the bank has authorised the payment for a change. */
export const checkCCStateInterval = createOutcomeSaga(
  'checkSca',
  function* (bookingId, { name, country }) {
    const { outcome } = yield* call(waitForAuthorisation, bookingId, country)
    if (outcome === 'authorised') return null
    return {
      message: localized('checkout_screen.error.booking'),
      location: outcome === 'undecided' ? `checkSca ${name}` : `${name}.handleClientActionRequest`,
    }
  },
)

/** Polls until the server has completed a change for which nothing is due now. */
export const checkRequestUpdateStatusInterval = createOutcomeSaga(
  'checkRequestUpdateStatus',
  function* (bookingId, { isDone }) {
    const isComplete = yield* pollUntil({ every: 2000, times: 10 }, function* () {
      const { data } = yield* call(bookingsApi.getBookingApi, bookingId)
      return isDone(data)
    })
    if (isComplete) return null
    return { message: localized('checkout_screen.errors.unable_to_process_request') }
  },
)
