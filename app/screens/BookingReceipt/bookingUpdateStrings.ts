/*
 * Prepares both sides of a comparison, the receipt from the snapshot and the one from the pending
 * contracts, with the texts that go with a review. It doesn't choose between them:
 * getBookingReceiptView does that and also calls this for bookings without any change. Missing
 * contracts or differences must therefore be tolerated, and absent differences count as 0.
 */
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { findContract } from 'app/records/bookings/activeBookingTerms'
import { BookingStatus, ContractTypes } from 'app/records/bookings/bookingStates'
import {
  declineCustomOfferModalStrings,
  declineGuestUpdateModalStrings,
} from 'app/screens/ManageBooking/declineReasons'
import { extractReceipt, isGuestOf, type ReceiptSource } from './receiptSource'

const { HostUpdateRequested, OfferSubmitted } = BookingStatus

/** The texts and amounts for the review of a pending change or offer, by the guest or the host. */
export function getBookingUpdateStrings(source: ReceiptSource) {
  const { booking, snapshot } = source
  const { obj_state = '', host, guest } = booking.details ?? {}
  // Without details the viewer counts as the host.
  const isGuest = isGuestOf(booking)
  const isOffer = obj_state === OfferSubmitted
  // Decides whose name appears in the decline texts: the host's when the guest declines, otherwise
  // the guest's.
  const isHostProposal = isOffer || obj_state === HostUpdateRequested
  const pendingMaster = findContract(booking.pending_contracts, ContractTypes.Master)
  // Positive when the host loses money. A stored -18 is returned as a `payoutDiff` of 18.
  const payoutLoss = pendingMaster?.calculations?.update_difference?.payout ?? 0
  // Positive when the guest pays more. With -30 the label is the potential refund, the price 30
  // and `refund` 30; with 65 the label is the additional payment, the price 65 and `refund` 0.
  const guestPaymentDiff = snapshot.delta?.guest?.payment ?? 0
  // Leaves out offers, which have no earlier payment to compare with, so they get null and a
  // refund of 0.
  const isGuestReviewing = isGuest && obj_state === HostUpdateRequested
  return {
    current: extractReceipt(source, snapshot.contracts),
    pending: extractReceipt(source, booking.pending_contracts),
    headerTitle: localized(`bookings.navigation_title.booking_${isOffer ? 'details' : 'update'}`),
    screenTitle: localized(
      isOffer
        ? 'manage_booking.guest_status.view_offer'
        : isGuest
          ? 'manage_booking.guest_status.view_update_request'
          : 'manage_booking.host_status.review_update_request',
    ),
    summaryCardTotalLabel: localized(
      isOffer
        ? 'manage_booking.booking_details.total'
        : 'manage_booking.host_status.update_booking_new_total',
    ),
    declineModalStrings: isHostProposal
      ? declineCustomOfferModalStrings(host?.name?.first ?? '', isOffer)
      : declineGuestUpdateModalStrings(guest?.name?.first ?? ''),
    /** How much more the host earns; negative for less. */
    payoutDiff: -payoutLoss,
    /** What the guest pays for the host's change, or gets refunded. */
    additionalPaymentInfo: isGuestReviewing
      ? {
          label: localized(
            `manage_booking.host_status.update_booking_${guestPaymentDiff < 0 ? 'potential_refund' : 'additional_payment'}`,
          ),
          price: Math.abs(guestPaymentDiff),
          testID:
            testIDs.screens.manageBooking.guestReviewUpdatedBooking.additionalPaymentContainer,
        }
      : null,
    /** What the guest gets back for a cheaper change. */
    refund: isGuestReviewing ? Math.max(-guestPaymentDiff, 0) : 0,
  }
}
