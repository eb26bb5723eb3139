import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { BookingPriceCreatedAnalytics } from 'app/analytics/bookingEvents'
import { getCurrencyFromListing, localizedCurrencyNative } from 'app/i18n/currency'
import { localized } from 'app/i18n/localized'
import { getEarliestScheduleTimestamp } from 'app/i18n/timeUtils'
import { selectBillingAddressData } from 'app/screens/Checkout/feesSelectors'
import { selectActiveListing } from 'app/screens/Listing/listingSelectors'
import { useUnchangingHandler } from 'app/services/state/useUnchangingHandler'
import { selectUserEmail } from 'app/session/profileSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { preferredLangSelector, ssoIdSelector } from 'app/session/userSelectors'
import {
  selectInquiryDates,
  selectNumOfGuests,
  selectPlanning,
  selectSelectedBillingCountry,
  selectSelectedBillingState,
  selectSplitPaymentVariant,
} from './newBookingSelectors'
import {
  selectBookingInformation,
  selectBookingTotalPrice,
  selectSpaceRentalBooking,
  selectSplitPaymentPermitted,
} from './quoteSelectors'
import { getBookingPricingNew } from './reviewPricingSlice'
import { SplitPaymentVariant } from './splitPaymentVariant'

/** Keeps the price of the booking in progress fresh while its screen is in front. */
export function useGetBookingPrice(disableSalesTax = false) {
  const dispatch = useDispatch()
  const bookingInformation = useAppSelector(selectBookingInformation)
  const spaceRental = useAppSelector(selectSpaceRentalBooking)
  const listing = useAppSelector(selectActiveListing)
  const inquiryDates = useAppSelector(selectInquiryDates)
  const guests = useAppSelector(selectNumOfGuests)
  const country = useAppSelector(selectSelectedBillingCountry)
  const state = useAppSelector(selectSelectedBillingState)
  // As one text: loading the same address again changes no price.
  const billing = Object.values(useAppSelector(selectBillingAddressData)).join()
  const planning = useAppSelector(selectPlanning)
  const splitPaymentPermitted = useAppSelector(selectSplitPaymentPermitted)
  const variant = useAppSelector(selectSplitPaymentVariant)
  const total = useAppSelector(selectBookingTotalPrice)
  const locale = useAppSelector(preferredLangSelector)
  const ssoId = useAppSelector(ssoIdSelector) ?? ''
  const email = useAppSelector(selectUserEmail)

  // The quote's worker reads these itself; here they only say that the price has changed. The billing
  // address counts from the moment at which the server has it.
  const isFocused = useIsFocused()
  useEffect(() => {
    if (isFocused) dispatch(getBookingPricingNew({ disableSalesTax }))
  }, [
    isFocused,
    dispatch,
    disableSalesTax,
    guests,
    inquiryDates,
    planning,
    country,
    state,
    billing,
  ])

  const { calculations } = bookingInformation.master ?? {}
  const splitFee =
    variant === SplitPaymentVariant.PayPart ? (calculations?.guest?.split_payment?.fee ?? 0) : 0
  const isBeforeTaxes = listing.country === 'US' && disableSalesTax

  const trackBookingPriceCreated = useUnchangingHandler<void>(() => {
    if (!spaceRental || !listing._id) return
    BookingPriceCreatedAnalytics({
      guestProcessingAmount: spaceRental.guest_payment_processing_fee,
      guestPaymentAmount: spaceRental.guest_payment_amount,
      guestPaymentProcessingFeePercent: spaceRental.guest_payment_processing_fee_multiplier,
      subtotalAmount: spaceRental.subtotal_amount,
      splitPaymentData: calculations?.tenant?.summary?.[ssoId]?.customer?.split_payment ?? {},
      splitPaymentPermitted,
      useType: listing.use_type,
      bookingId: bookingInformation.control_id,
      listingId: listing._id,
      startDate: getEarliestScheduleTimestamp(inquiryDates),
      email,
    })
  })

  return {
    refresh: () => void dispatch(getBookingPricingNew({ disableSalesTax })),
    spaceRental,
    bookingInformation,
    totalAmountLabel: localizedCurrencyNative(
      total + splitFee,
      getCurrencyFromListing(listing),
      locale,
    ),
    totalLabel: localized(
      `components.space_rental.subtitle.total_${isBeforeTaxes ? 'before' : 'including'}_taxes`,
    ),
    trackBookingPriceCreated,
  }
}
