import { useDispatch } from 'react-redux'
import { Navigate } from 'app/navigation/navigationService'
import { getFraudDeviceId } from 'app/platform/device/fraudDevice'
import { findContract } from 'app/records/bookings/activeBookingTerms'
import { selectActiveBooking } from 'app/records/bookings/bookingsSelectors'
import { ContractTypes } from 'app/records/bookings/bookingStates'
import { selectActiveListing } from 'app/records/listings/listingSelectors'
import { selectOutstandingBalance } from 'app/screens/ManageBooking/manageBookingSelectors'
import { selectLastSelectedCard } from 'app/session/profileSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'
import { getUpdateSums } from './reviewPricing'
import {
  selectAddOnsToSend,
  selectCreditsToApply,
  selectGuestApplyCredits,
  selectGuestUpdateReviewDates,
  selectNumOfUpdateGuests,
  selectPendingUpdateQuote,
  selectRemainingSPPaymentRequired,
  selectUpdateAlcoholConsumed,
  selectUpdateProcessing,
} from './updateBookingSelectors'
import { requestBookingUpdate, type UpdateSubmission } from './updateBookingSlice'

/**
 * Sends what the guest has changed, paid with the card that was selected last. The outcome comes into
 * the state of the update. Hand the functions to a button, which is then locked until they are done.
 */
export function useGuestRequestsUpdate() {
  const dispatch = useDispatch()
  const booking = useAppSelector(selectActiveBooking)
  const { ownerId } = useAppSelector(selectActiveListing)
  const card = useAppSelector(selectLastSelectedCard)
  const credits = useAppSelector(selectCreditsToApply)
  const isProcessing = useAppSelector(selectUpdateProcessing)
  const master = findContract(booking?.contracts, ContractTypes.Master)
  const quote = useAppSelector(selectPendingUpdateQuote)
  const bookingId = booking?.details?.booking_id ?? ''
  const balance = useAppSelector((state) => selectOutstandingBalance(state, bookingId))
  const change: Omit<UpdateSubmission, 'fc_token' | 'settlingPayment' | 'agreedSums'> = {
    controlId: booking?.contracts?.[0]?.control_id ?? bookingId,
    guest_id: useAppSelector(ssoIdSelector) ?? '',
    // The open listing may still be on its way.
    host_id: ownerId || (master?.host_sso_id ?? ''),
    schedule: useAppSelector(selectGuestUpdateReviewDates),
    number_of_guests: useAppSelector(selectNumOfUpdateGuests),
    alcohol_consumed: useAppSelector(selectUpdateAlcoholConsumed),
    addOns: useAppSelector(selectAddOnsToSend),
    guest_payment_card_id: card?.id ?? '',
    guest_payment_customer_id: card?.customer ?? '',
    guest_payment_cv_credit_amount: useAppSelector(selectGuestApplyCredits) ? credits : 0,
    remaining_sp_payment_required: useAppSelector(selectRemainingSPPaymentRequired),
  }

  async function requestToUpdateBooking({ settlingPayment = false } = {}) {
    if (isProcessing) return
    if (!card?.id || !card.customer) {
      return Navigate('AccountPaymentsCreditsScreen', { fromUpdate: true })
    }
    const agreedSums = settlingPayment ? [balance] : getUpdateSums(quote)
    const fc_token = await getFraudDeviceId()
    dispatch(requestBookingUpdate({ ...change, fc_token, settlingPayment, agreedSums }))
  }

  return {
    requestToUpdateBooking,
    requestToUpdateFailedPayment: () => requestToUpdateBooking({ settlingPayment: true }),
  }
}
