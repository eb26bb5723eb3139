import type { Action, PayloadAction } from '@reduxjs/toolkit'
import { call, put, select } from 'typed-redux-saga'
import { reportFailure } from 'app/analytics/reportFailure'
import { tellFailure } from 'app/components/toasts/tellFailure'
import { localized } from 'app/i18n/localized'
import { bookingsApi } from 'app/records/bookings/bookingsRequests'
import { selectBookingCountry } from 'app/records/bookings/bookingsSelectors'
import type { Proof } from 'app/records/bookings/decisionProofs'
import { hasReached } from 'app/records/bookings/hasReached'
import { reportRefusal } from 'app/records/bookings/reportRefusal'
import { pollUntil } from 'app/services/state/pollUntil'
import { whileOpen } from 'app/services/state/whileOpen'
import type { BookingAuthRequest } from './checkout/bookingAuthSlice'
import { waitForAuthorisation } from './checkout/cardAuthorisation'

/** What a flow hears of its end, and how its booking shows that the server is done. */
export type BookingAuthFlow = {
  name: string
  isDone: Proof
  succeed: (bookingId: string) => Action
  fail: (bookingId: string, message: string) => Action
  /** Tells the actions with which the flow of a booking is left. */
  leftBy: (bookingId: string) => (action: Action) => boolean
  /** Where the space lies. The booking tells it only as long as it is open. */
  country?: string
}

/** How a flow has failed. Without a location it is no fault to report. */
type Failure = { message: string; location?: string }

type Wait = (
  bookingId: string,
  flow: BookingAuthFlow,
) => Generator<unknown, Failure | null, unknown>

/**
 * Follows a stored change of a booking to its end, and tells the flow that began it. Whoever has left
 * that hears only of a failure. Without `isOpen` the caller tells the end.
 */
const follow = (step: string, wait: Wait) =>
  function* (bookingId: string, flow: BookingAuthFlow, isOpen?: () => boolean) {
    let failure: Failure | null
    try {
      failure = yield* wait(bookingId, flow)
      if (failure?.location) reportFailure(failure.location, new Error(failure.message))
    } catch (error) {
      const message = reportRefusal(`${flow.name}.${step}`, error)
      // Where only the look has failed, the booking shows whether the server is done.
      const isDone = () => hasReached(bookingId, flow.isDone).catch(() => false)
      failure = (yield* call(isDone)) ? null : { message }
    }
    if (!isOpen) return failure
    if (isOpen()) {
      yield* put(failure ? flow.fail(bookingId, failure.message) : flow.succeed(bookingId))
    } else if (failure) tellFailure(failure.message)
    return failure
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

export type BookingAuthFlows = Record<BookingAuthRequest['bookingType'], BookingAuthFlow>

/** The same for a flow that is known by its kind alone. */
export function* followFlow(
  { payload: { bookingType, controlId } }: PayloadAction<BookingAuthRequest>,
  flows: BookingAuthFlows,
  wait: typeof checkCCStateInterval,
) {
  const country = yield* select(selectBookingCountry, controlId)
  const flow = { ...flows[bookingType], country }
  yield* whileOpen(flow.leftBy(controlId), (isOpen) => wait(controlId, flow, isOpen))
}
