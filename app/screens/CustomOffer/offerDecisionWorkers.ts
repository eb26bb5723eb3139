import { call, put, select } from 'typed-redux-saga'
import { plainDateText } from 'app/i18n/plainDateText'
import {
  selectActiveBookingId,
  selectActiveBookingStatus,
} from 'app/screens/Bookings/bookingsSelectors'
import { BookingStatus } from 'app/screens/Bookings/bookingStates'
import { bookingDecision } from 'app/screens/ManageBooking/bookingDecision'
import { contractsApi } from 'app/screens/ManageBooking/contractsRequests'
import { sendRefusal } from 'app/screens/ManageBooking/sendRefusal'
import { WithdrawReasons } from 'app/screens/ManageBooking/reasons'
import { selectWithdrawOtherText, selectWithdrawOfferReason } from './customOfferSelectors'
import {
  type declineOfferRequest,
  type withdrawOfferRequest,
  withdrawOfferRequestFailure,
  withdrawOfferRequestSuccess,
} from './customOfferSlice'

/** The guest declines a host's change, or an invitation to book. */
export const declineCustomOffer = bookingDecision<ReturnType<typeof declineOfferRequest>>(
  'declineCustomOffer',
  (state) => selectActiveBookingId(state) ?? '',
  function* ({ payload: { reason } }, bookingId) {
    const isInvitation = (yield* select(selectActiveBookingStatus)) === BookingStatus.OfferSubmitted
    const send = isInvitation
      ? contractsApi.declineInviteToBookOfferContractApi
      : contractsApi.declineCustomOfferContractApi
    yield* sendRefusal(() => send(bookingId, plainDateText(), { reason }))
  },
)

/** The host takes back one of the two. */
export const withdrawOfferWorker = bookingDecision<ReturnType<typeof withdrawOfferRequest>>(
  'withdrawOfferWorker',
  (_state, { payload }) => payload.bookingId,
  function* (_action, bookingId) {
    const isInvitation = (yield* select(selectActiveBookingStatus)) === BookingStatus.OfferSubmitted
    const chosen = yield* select(selectWithdrawOfferReason)
    const ownWords = yield* select(selectWithdrawOtherText)
    const reason = chosen === WithdrawReasons.Other ? ownWords : chosen
    const send = isInvitation
      ? contractsApi.withdrawInviteToBookContractApi
      : contractsApi.withdrawOfferContractApi
    yield* call(send, bookingId, { reason }, Date.now())
    yield* put(withdrawOfferRequestSuccess())
  },
  () => withdrawOfferRequestFailure(),
)
