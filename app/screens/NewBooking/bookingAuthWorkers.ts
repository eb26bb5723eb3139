import type { Action } from '@reduxjs/toolkit'
import { call, put } from 'typed-redux-saga'
import { reportFailure } from 'app/analytics/reportFailure'
import { tellFailure } from 'app/components/toasts/tellFailure'
import { localized } from 'app/i18n/localized'
import { bookingsApi } from 'app/records/bookings/bookingsRequests'
import { getActiveBookingRequest } from 'app/records/bookings/bookingsSlice'
import { BookingStatus } from 'app/records/bookings/bookingStates'
import { hasReached } from 'app/records/bookings/hasReached'
import { reportRefusal } from 'app/records/bookings/reportRefusal'
import {
  acceptOfferRequestFailure,
  acceptOfferRequestSuccess,
  closeOfferReview,
} from 'app/screens/CustomOffer/customOfferSlice'
import {
  requestBookingUpdateFailure,
  requestBookingUpdateSuccess,
  resetGuestUpdate,
} from 'app/screens/UpdateBooking/updateBookingSlice'
import { pollUntil } from 'app/services/state/pollUntil'
import { whileOpen } from 'app/services/state/whileOpen'
import type { BookingAuthRequest } from './checkout/bookingAuthSlice'
import { waitForAuthorisation } from './checkout/cardAuthorisation'

/** What a flow hears of its end, and how its booking shows that the server is done. */
const flows = {
  guestUpdate: {
    name: 'requestBookingUpdateWorker',
    succeed: requestBookingUpdateSuccess,
    fail: requestBookingUpdateFailure,
    completeStatus: BookingStatus.GuestUpdateRequested,
    isLeftBy: (action: Action) => resetGuestUpdate.match(action),
  },
  customOffer: {
    name: 'acceptOfferRequest',
    succeed: acceptOfferRequestSuccess,
    fail: acceptOfferRequestFailure,
    completeStatus: BookingStatus.Active,
    isLeftBy: (action: Action, controlId: string) =>
      closeOfferReview.match(action) ||
      // The guest may also have gone on to another offer.
      (getActiveBookingRequest.match(action) && action.payload.bookingId !== controlId),
  },
}

type Flow = (typeof flows)[keyof typeof flows]

/** How a flow has failed. Without a location it is no fault to report. */
type Failure = { message: string; location?: string }

type IsOpen = () => boolean

/**
 * Follows a stored change of a booking to its end, and tells the flow that began it, unless that was
 * left before.
 */
function* follow(
  { bookingType, controlId, completeStatus }: BookingAuthRequest,
  step: string,
  wait: (controlId: string, flow: Flow) => Generator<unknown, Failure | null, unknown>,
  wasOpen: IsOpen = () => true,
) {
  const flow = flows[bookingType]
  const isLeft = (action: Action) => flow.isLeftBy(action, controlId)
  yield* whileOpen(isLeft, function* (isOpen) {
    let failure: Failure | null
    try {
      failure = yield* wait(controlId, flow)
      if (failure?.location) reportFailure(failure.location, new Error(failure.message))
    } catch (error) {
      const message = reportRefusal(`${flow.name}.${step}`, error)
      // Where only the look has failed, the booking shows whether the server is done.
      const isDone = yield* hasReached(controlId, completeStatus ?? flow.completeStatus)
      failure = isDone ? null : { message }
    }
    if (isOpen() && wasOpen()) yield* put(failure ? flow.fail(failure.message) : flow.succeed())
    else if (failure) tellFailure(failure.message)
  })
}

function* waitForCard(controlId: string, { name }: Flow) {
  const { outcome } = yield* call(waitForAuthorisation, controlId)
  if (outcome === 'authorised') return null
  return {
    message: localized('checkout_screen.error.booking'),
    location: outcome === 'undecided' ? `checkSca ${name}` : `${name}.handleClientActionRequest`,
  }
}

function* waitForStatus(controlId: string, { completeStatus }: Flow) {
  const isComplete = yield* pollUntil({ every: 2000, times: 10 }, function* () {
    const { data } = yield* call(bookingsApi.getBookingApi, controlId)
    return data.details?.obj_state === completeStatus
  })
  if (isComplete) return null
  return { message: localized('checkout_screen.errors.unable_to_process_request') }
}

/** Waits until the bank has authorised what a change costs. Its flow hears the outcome. */
export const checkCCStateInterval = (request: BookingAuthRequest, wasOpen?: IsOpen) =>
  follow(request, 'checkSca', waitForCard, wasOpen)

/** Waits until the server has stored a change that costs nothing now. Its flow hears the outcome. */
export const checkRequestUpdateStatusInterval = (request: BookingAuthRequest, wasOpen?: IsOpen) =>
  follow(request, 'checkRequestUpdateStatus', waitForStatus, wasOpen)
