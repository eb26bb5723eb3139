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
  /** What reports call it. */
  name: string
  /** How its booking shows that the server is done. */
  isDone: BookingPredicate
  /** Where the space lies. */
  country?: string
}

/** How a change has failed. Without a location it is no fault to report. */
type Failure = { message: string; location?: string }

type Wait = (bookingId: string, change: StoredChange) => Generator<unknown, Failure | null, unknown>

/** Follows a stored change of a booking to its end, and returns why it has failed, if it has. */
const follow = (step: string, wait: Wait) =>
  function* (bookingId: string, change: StoredChange) {
    try {
      const failure = yield* wait(bookingId, change)
      if (failure?.location) reportFailure(failure.location, new Error(failure.message))
      return failure?.message
    } catch (error) {
      const message = reportBookingError(`${change.name}.${step}`, error)
      // Where only the look has failed, the booking shows whether the server is done.
      const isDone = () => bookingMatches(bookingId, change.isDone).catch(() => false)
      return (yield* call(isDone)) ? undefined : message
    }
  }

/** Waits until the bank has authorised what a change costs. */
export const checkCCStateInterval = follow('checkSca', function* (bookingId, { name, country }) {
  const { outcome } = yield* call(waitForAuthorisation, bookingId, country)
  if (outcome === 'authorised') return null
  return {
    message: localized('checkout_screen.error.booking'),
    location: outcome === 'undecided' ? `checkSca ${name}` : `${name}.handleClientActionRequest`,
  }
})

/** Waits until the server has stored a change that costs nothing now. */
export const checkRequestUpdateStatusInterval = follow(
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
