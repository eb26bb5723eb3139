import { useDispatch } from 'react-redux'
import { Navigate } from 'app/navigation/navigationService'
import { getFraudDeviceId } from 'app/platform/device/fraudDevice'
import { findContract } from 'app/records/bookings/activeBookingTerms'
import type { BookingBundle } from 'app/records/bookings/bookingBundle'
import { selectBookingCard } from 'app/records/bookings/bookingsSelectors'
import { ContractTypes } from 'app/records/bookings/bookingStates'
import { selectListing } from 'app/records/listings/listingSelectors'
import { selectOutstandingBalance } from 'app/screens/ManageBooking/manageBookingSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'
import { getUpdatePrices, getUpdateSums, isPriced } from './reviewPricing'
import { getAddOnsToSend } from './updateBookingSelectors'
import { requestBookingUpdate, type UpdateSubmission } from './updateBookingSlice'
import { useBookingChange } from './useBookingChange'

/**
 * Sends the guest's change, paid with the card that was selected last. The outcome is in the state of the update.
 * Pass the functions to a button, which then stays disabled until they are done.
 */
export function useGuestRequestsUpdate({ details = {}, contracts }: BookingBundle) {
  const dispatch = useDispatch()
  const { booking_id: bookingId = '' } = details
  const listingId = details.listing?.listing_id ?? ''
  const { ownerId } = useAppSelector((state) => selectListing(state, listingId))
  const card = useAppSelector((state) => selectBookingCard(state, bookingId))
  const change = useBookingChange(bookingId)
  const balance = useAppSelector((state) => selectOutstandingBalance(state, bookingId))
  const submission: Omit<UpdateSubmission, 'fc_token' | 'settlingPayment' | 'agreedSums'> = {
    bookingId,
    controlId: contracts?.[0]?.control_id ?? bookingId,
    guest_id: useAppSelector(ssoIdSelector) ?? '',
    // The listing may still be loading.
    host_id: ownerId || (findContract(contracts, ContractTypes.Master)?.host_sso_id ?? ''),
    schedule: change.reviewDates,
    number_of_guests: change.numOfGuests,
    alcohol_consumed: change.alcoholConsumed,
    addOns: getAddOnsToSend(change),
    guest_payment_card_id: card?.id ?? '',
    guest_payment_customer_id: card?.customer ?? '',
    guest_payment_cv_credit_amount: change.applyCredits ? change.creditsToApply : 0,
    remaining_sp_payment_required: change.remainingSPPaymentRequired,
  }

  async function requestToUpdateBooking({ settlingPayment = false } = {}) {
    if (change.isUpdateProcessing) return
    const quote = change.pendingUpdateQuote
    const isCardNeeded =
      settlingPayment ||
      change.remainingSPPaymentRequired ||
      !isPriced(quote) ||
      getUpdatePrices(quote).dueNow > 0
    if (isCardNeeded && !(card?.id && card.customer)) {
      return Navigate('AccountPaymentsCreditsScreen', { fromUpdate: true, bookingId })
    }
    const agreedSums = settlingPayment ? [balance] : getUpdateSums(quote)
    const fc_token = await getFraudDeviceId()
    dispatch(requestBookingUpdate({ ...submission, fc_token, settlingPayment, agreedSums }))
  }

  return {
    requestToUpdateBooking,
    requestToUpdateFailedPayment: () => requestToUpdateBooking({ settlingPayment: true }),
  }
}
