import { getEarliestScheduleTimestamp } from 'app/i18n/timeUtils'
import { selectDraftListing } from './bookingDrafts'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'
import { selectInquiryDates } from './newBookingSelectors'
import {
  selectBookingInformation,
  selectSpaceRentalBooking,
  selectSplitPaymentPermitted,
} from './quoteSelectors'

/** What analytics hears of the price of the booking in progress. */
export function useQuoteReview() {
  const spaceRental = useAppSelector(selectSpaceRentalBooking)
  const { master, control_id } = useAppSelector(selectBookingInformation)
  const listing = useAppSelector(selectDraftListing)
  const inquiryDates = useAppSelector(selectInquiryDates)
  const splitPaymentPermitted = useAppSelector(selectSplitPaymentPermitted)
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
    listingId: listing._id,
    startDate: getEarliestScheduleTimestamp(inquiryDates),
  }
}
