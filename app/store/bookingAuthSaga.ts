import { put, select } from 'typed-redux-saga'
import { showErrorToast } from 'app/components/toasts/showErrorToast'
import { aboutBooking } from 'app/records/bookings/aboutBooking'
import { isIn } from 'app/records/bookings/bookingPredicates'
import { selectBookingCountry } from 'app/records/bookings/bookingsSelectors'
import { BookingStatus } from 'app/records/bookings/bookingStates'
import { acceptOfferRequestSuccess } from 'app/screens/CustomOffer/customOfferSlice'
import { closeBookingReview } from 'app/screens/ManageBooking/reviewActions'
import {
  type BookingAuthRequest,
  checkCCState,
  checkRequestStatus,
} from 'app/screens/NewBooking/bookingAuthTriggers'
import {
  checkCCStateInterval,
  checkRequestUpdateStatusInterval,
} from 'app/screens/NewBooking/bookingAuthWorkers'
import {
  requestBookingUpdateFailure,
  requestBookingUpdateSuccess,
  resetGuestUpdate,
} from 'app/screens/UpdateBooking/updateBookingSlice'
import { takeLatestById } from 'app/services/state/takeLatestById'
import { whileOpen } from 'app/services/state/whileOpen'
import type { Watchers } from 'app/session/watchers'

/**
 * The changes that can be polled, the actions that report their outcome, and the action that is dispatched when the
 * user leaves their screen.
 */
const changes = {
  guestUpdate: {
    name: 'requestBookingUpdateWorker',
    isDone: isIn(BookingStatus.GuestUpdateRequested),
    succeed: requestBookingUpdateSuccess,
    fail: requestBookingUpdateFailure,
    leave: resetGuestUpdate,
  },
  customOffer: {
    name: 'acceptOfferRequest',
    isDone: isIn(BookingStatus.Active),
    succeed: acceptOfferRequestSuccess,
    fail: undefined,
    leave: closeBookingReview,
  },
}

type Poll = typeof checkCCStateInterval | typeof checkRequestUpdateStatusInterval

const createPollingWorker = (poll: Poll) =>
  function* ({ payload }: { payload: BookingAuthRequest }) {
    const { controlId: bookingId, bookingType } = payload
    const { succeed, fail, leave, ...change } = changes[bookingType]
    const country = yield* select(selectBookingCountry, bookingId)
    // If the user has left the screen, only an error is shown.
    yield* whileOpen(aboutBooking(leave, bookingId), function* (isOpen) {
      const { message } = yield* poll(bookingId, { ...change, country })
      if (message) showErrorToast(message)
      const outcome = message ? fail?.({ bookingId, message }) : succeed({ bookingId })
      if (outcome && isOpen()) yield* put(outcome)
    })
  }

const getId = ({ payload }: { payload: BookingAuthRequest }) => payload.controlId

/** Polls a change until the server has completed it, for callers without a worker that waits for it. */
export const bookingAuthSaga: Watchers = [
  takeLatestById(checkCCState, getId, createPollingWorker(checkCCStateInterval)),
  takeLatestById(checkRequestStatus, getId, createPollingWorker(checkRequestUpdateStatusInterval)),
]
