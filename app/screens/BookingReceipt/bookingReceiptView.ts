/*
 * Turns the state of a booking and the viewer's side into the texts, amounts and visibility flags
 * of the receipt. Two candidates are prepared, the details of the booking and the review of a
 * change, and the state together with `showUpdateRequest` decides which one supplies the amounts
 * and which the titles. The two choices are separate: a change that isn't under review takes its
 * amounts from the snapshot but its titles from the details. Nothing is stored or dispatched here,
 * so the result can be derived again on each render.
 */
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { BookingStatus } from 'app/records/bookings/bookingStates'
import { getSpaceRentalTotalLabel } from 'app/records/prices/spaceRental'
import { getOfferTotal } from 'app/screens/CustomOffer/getOfferTotal'
import { getBookingDetailsStrings } from './bookingDetailsStrings'
import { getBookingUpdateStrings } from './bookingUpdateStrings'
import type { ReceiptSource } from './receiptSource'

const { Requested, Cancelled, GuestUpdateRequested, HostUpdateRequested, OfferSubmitted } =
  BookingStatus

/** What the guest or the host sees in the receipt of a booking, or in the review of a pending change or offer. */
export function getBookingReceiptView(source: ReceiptSource, showUpdateRequest: boolean) {
  // A booking without details gets an empty state, which is treated as neither an offer nor a
  // change.
  const state = source.booking.details?.obj_state ?? ''
  const isOffer = state === OfferSubmitted
  const isHostProposal = isOffer || state === HostUpdateRequested
  const isUpdateState = isHostProposal || state === GuestUpdateRequested
  const isUpdateRequested = showUpdateRequest && isUpdateState
  const details = getBookingDetailsStrings(source, isUpdateRequested && !isOffer)
  const update = getBookingUpdateStrings(source)
  const { isGuest } = details
  // Also true for a host's change to an existing booking, not just for an offer, and it doesn't
  // depend on `showUpdateRequest`.
  const isCustomOffer = isGuest && isHostProposal
  // A new request needs the host's answer at once, whereas a change can be answered only while it
  // is under review.
  const isHostReviewing = !isGuest && (state === Requested || isUpdateRequested)

  // An offer is read from the snapshot's contracts even under review. For a change, the guest in
  // the tests sees 120 from the pending contracts under review and 110 from the snapshot
  // otherwise.
  const reviewed = showUpdateRequest && !isOffer ? update.pending : update.current
  const receipt = isUpdateState ? reviewed : details
  // The details have no header title of their own in this role, so their screen title serves for
  // both.
  const titles = isUpdateRequested ? update : { ...details, headerTitle: details.screenTitle }
  // Null unless a guest looks at a host's change, so whatever renders it has to handle null.
  const { additionalPaymentInfo } = update
  // May be undefined. The returned `total` then becomes 0, and `isTotalKnown` has to be checked to
  // tell this from an offer that is free.
  const total = getOfferTotal(source.snapshot, source.userId, isOffer)
  // Uses the details rather than `receipt`, because during a review `receipt` already holds the
  // new amounts.
  const currentTotalItem = {
    label: localized('manage_booking.booking_details.current_total'),
    price: details.payoutTotal,
    testID: testIDs.screens.manageBooking.guestReceipt.price.priceCurrentTotalContainer,
  }
  // The policy requirement is read from the pending contracts even for a new request, while the
  // amounts of that request come from the details. The current total is added to a copy of the
  // payout items, so the receipt's own array stays unchanged.
  return {
    isUpdateRequested,
    isCustomOffer,
    /** Some amounts come from the snapshot: the booking's contracts before and after its last change. */
    needsSnapshot: isUpdateState || state === Cancelled,
    showConfirmButtons: isGuest ? isUpdateRequested && isHostProposal : isHostReviewing,
    requireSocialEventPolicyAgreement:
      isHostReviewing && update.pending.hostSocialEventPolicyAgreementRequired,
    showSubtitle: !isUpdateRequested,
    showPayoutDiff: !isGuest && isUpdateRequested,
    showHostUpdatedMessage: isCustomOffer,
    showHostRules: isGuest && isOffer,
    showPaymentHistory: isGuest && !isOffer,
    acceptButtonLabel: localized(
      `manage_booking.booking_details.accept_${isOffer ? 'offer' : isUpdateState ? 'update' : 'booking'}`,
    ),
    bookingId: details.bookingId,
    invoiceId: details.invoiceId,
    formattedLastUpdated: details.formattedLastUpdated,
    headerTitle: titles.headerTitle,
    screenTitle: titles.screenTitle,
    summaryCardTitle: details.summaryCardTitle,
    summaryCardTotalLabel: titles.summaryCardTotalLabel,
    declineModalStrings: titles.declineModalStrings,
    paymentItems: details.paymentItems,
    payoutDiff: update.payoutDiff,
    payoutTotal: receipt.payoutTotal,
    payoutItems:
      isGuest && isUpdateRequested && !isOffer
        ? [...receipt.payoutItems, currentTotalItem]
        : receipt.payoutItems,
    spaceRentalItems: receipt.spaceRentalItems,
    spaceRentalTotal: receipt.spaceRentalTotal,
    spaceRentalTotalLabel: getSpaceRentalTotalLabel({ ...receipt, skipVenueString: false }),
    showAddOnsPriceBlock: receipt.showAddOnsPriceBlock,
    addOnsTotal: receipt.addOnsTotal ?? 0,
    hostMessage: receipt.hostMessage,
    additionalPaymentInfo,
    refund: update.refund,
    /** What the guest pays for the host's offer. */
    total: total ?? 0,
    /** Nothing can be accepted while the total is unknown. */
    isTotalKnown: receipt.isTotalKnown && (!isCustomOffer || total !== undefined),
  }
}
