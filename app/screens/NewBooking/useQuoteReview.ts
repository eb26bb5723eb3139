/*
 * Gathers the amounts, split payment, listing and start date of a booking from several selectors
 * into one flat object for analytics events. It sends nothing itself. Amounts stay undefined as
 * long as the quote has no rental.
 */
import { getEarliestScheduleTimestamp } from 'app/i18n/timeUtils'
import { selectInquiryDates } from 'app/records/bookingInProgress/newBookingSelectors'
import {
  selectBookingInformation,
  selectSpaceRentalBooking,
  selectSplitPaymentPermitted,
} from 'app/records/bookingInProgress/quoteSelectors'
import { selectListing } from 'app/records/listings/listingSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'

/** The analytics properties for the price of the booking in progress. */
export function useQuoteReview(listingId: string) {
  const spaceRental = useAppSelector((state) => selectSpaceRentalBooking(state, listingId))
  // Destructured without a fallback, so this selector has to return an object even before there is
  // a quote.
  const { master, control_id } = useAppSelector((state) =>
    selectBookingInformation(state, listingId),
  )
  const listing = useAppSelector((state) => selectListing(state, listingId))
  const inquiryDates = useAppSelector((state) => selectInquiryDates(state, listingId))
  const splitPaymentPermitted = useAppSelector((state) =>
    selectSplitPaymentPermitted(state, listingId),
  )
  // The split payment is looked up in the quote under this id. If a step on the way there is
  // missing, an empty object is reported.
  const ssoId = useAppSelector(ssoIdSelector) ?? ''
  return {
    guestProcessingAmount: spaceRental?.guest_payment_processing_fee,
    guestPaymentAmount: spaceRental?.guest_payment_amount,
    guestPaymentProcessingFeePercent: spaceRental?.guest_payment_processing_fee_multiplier,
    subtotalAmount: spaceRental?.subtotal_amount,
    splitPaymentData: master?.calculations?.tenant?.summary?.[ssoId]?.customer?.split_payment ?? {},
    splitPaymentPermitted,
    useType: listing.use_type,
    bookingId: control_id,
    listingId,
    startDate: getEarliestScheduleTimestamp(inquiryDates),
  }
}
