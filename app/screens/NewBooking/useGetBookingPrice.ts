import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { BookingPriceCreatedAnalytics } from 'app/analytics/bookingEvents'
import { getCurrencyFromListing, localizedCurrencyNative } from 'app/i18n/currency'
import { localized } from 'app/i18n/localized'
import { selectBillingAddressData } from './feesSelectors'
import { selectDraftListing } from './bookingDrafts'
import { useUnchangingHandler } from 'app/services/state/useUnchangingHandler'
import { selectUserEmail } from 'app/session/profileSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { preferredLangSelector } from 'app/session/userSelectors'
import {
  selectInquiryDates,
  selectNumOfGuests,
  selectPlanning,
  selectSelectedBillingCountry,
  selectSelectedBillingState,
} from './newBookingSelectors'
import {
  selectBookingInformation,
  selectBookingTotalPrice,
  selectSpaceRentalBooking,
  selectSplitPaymentVariant,
} from './quoteSelectors'
import { getBookingPricingNew } from './reviewPricingSlice'
import { SplitPaymentVariant } from './splitPaymentVariant'
import { useQuoteReview } from './useQuoteReview'

/** Keeps the price of the booking in progress fresh while its screen is in front. */
export function useGetBookingPrice(disableSalesTax = false) {
  const dispatch = useDispatch()
  const bookingInformation = useAppSelector(selectBookingInformation)
  const spaceRental = useAppSelector(selectSpaceRentalBooking)
  const listing = useAppSelector(selectDraftListing)
  const inquiryDates = useAppSelector(selectInquiryDates)
  const guests = useAppSelector(selectNumOfGuests)
  const country = useAppSelector(selectSelectedBillingCountry)
  const state = useAppSelector(selectSelectedBillingState)
  // As one text: loading the same address again changes no price.
  const billing = Object.values(useAppSelector(selectBillingAddressData)).join()
  const planning = useAppSelector(selectPlanning)
  const variant = useAppSelector(selectSplitPaymentVariant)
  const total = useAppSelector(selectBookingTotalPrice)
  const locale = useAppSelector(preferredLangSelector)
  const email = useAppSelector(selectUserEmail)
  const review = useQuoteReview()

  // The quote's worker reads these itself; here they only say that the price has changed. The billing
  // address counts from the moment at which the server has it.
  const isFocused = useIsFocused()
  useEffect(() => {
    if (isFocused) dispatch(getBookingPricingNew({ disableSalesTax }))
  }, [
    isFocused,
    dispatch,
    disableSalesTax,
    listing._id,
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
  // The price that is shown may still be that of the step before.
  const isBeforeTaxes = listing.country === 'US' && bookingInformation.isBeforeTaxes

  const trackBookingPriceCreated = useUnchangingHandler<void>(() => {
    if (!spaceRental || !listing._id) return
    BookingPriceCreatedAnalytics({ ...review, email })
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
