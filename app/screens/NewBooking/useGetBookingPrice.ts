/*
 * Requests a price when the screen gains focus or one of the price's inputs changes, and turns the
 * quote in the store into labels, a failure flag and an announcement. The request carries only the
 * listing's id and the tax flag, and its outcome comes back through the selectors. The screen
 * itself decides when to call `refresh` and the tracking callback.
 */
import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { BookingPriceCreatedAnalytics } from 'app/analytics/bookingEvents'
import { useStableCallback } from 'app/basics/useStableCallback'
import { getCurrencyFromListing, localizedCurrencyNative } from 'app/i18n/currency'
import { localized } from 'app/i18n/localized'
import { useUserLocale } from 'app/i18n/useUserLocale'
import { useChangeAnnouncement } from 'app/platform/views/announcement'
import {
  selectInquiryDates,
  selectNumOfGuests,
  selectPlanning,
} from 'app/records/bookingInProgress/newBookingSelectors'
import { getAmountDue } from 'app/records/bookingInProgress/payment/amountDue'
import {
  selectAreCreditsPaused,
  selectBookingInformation,
  selectIsBeforeTaxes,
  selectPaysPartNow,
  selectReviewPricingError,
  selectSpaceRentalBooking,
} from 'app/records/bookingInProgress/quoteSelectors'
import { getBookingPricingNew } from 'app/records/bookingInProgress/reviewPricingSlice'
import { selectBillingSaves } from 'app/records/fees/feesSelectors'
import { selectListing } from 'app/records/listings/listingSelectors'
import { selectUserEmail } from 'app/session/profileSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { useQuoteReview } from './useQuoteReview'

/** Keeps the price of the booking in progress up to date while its screen is focused, and announces a new total. */
export function useGetBookingPrice(listingId: string, disableSalesTax = false) {
  const dispatch = useDispatch()
  const bookingInformation = useAppSelector((state) => selectBookingInformation(state, listingId))
  const spaceRental = useAppSelector((state) => selectSpaceRentalBooking(state, listingId))
  const listing = useAppSelector((state) => selectListing(state, listingId))
  const inquiryDates = useAppSelector((state) => selectInquiryDates(state, listingId))
  const guests = useAppSelector((state) => selectNumOfGuests(state, listingId))
  const billingSaves = useAppSelector(selectBillingSaves)
  const planning = useAppSelector((state) => selectPlanning(state, listingId))
  // Choosing between full and part payment sends no request from here. It only changes which
  // amount due is taken from the quote at hand.
  const paysPartNow = useAppSelector((state) => selectPaysPartNow(state, listingId))
  const areCreditsPaused = useAppSelector((state) => selectAreCreditsPaused(state, listingId))
  const locale = useUserLocale()
  const email = useAppSelector(selectUserEmail)
  const review = useQuoteReview(listingId)

  // The worker reads these values from the store. Here they only trigger a refetch. The billing address does so when
  // it is saved, not when it is chosen or loaded.
  const isFocused = useIsFocused()
  // A change made while the screen is out of focus sends nothing, but the return of the focus
  // does, so the price catches up then. Of the listing only the id counts, so other changes to its
  // record cause no request.
  useEffect(() => {
    if (isFocused) dispatch(getBookingPricingNew({ listingId, disableSalesTax }))
  }, [
    isFocused,
    dispatch,
    disableSalesTax,
    listingId,
    listing._id,
    guests,
    inquiryDates,
    planning,
    billingSaves,
    areCreditsPaused,
  ])

  // The price on the screen may still be that of the previous step.
  const isBeforeTaxes = useAppSelector((state) => selectIsBeforeTaxes(state, listingId))
  // An empty string means that there is no error.
  const hasFailed = useAppSelector((state) => selectReviewPricingError(state, listingId)) !== ''
  const totalAmountLabel = localizedCurrencyNative(
    getAmountDue(bookingInformation, paysPartNow).total,
    getCurrencyFromListing(listing),
    locale,
  )
  const totalLabel = localized(
    `components.space_rental.subtitle.total_${isBeforeTaxes ? 'before' : 'including'}_taxes`,
  )
  // Without a rental in the quote, or after an error, there is no text, so a total that doesn't
  // hold is not announced.
  useChangeAnnouncement(spaceRental && !hasFailed ? `${totalAmountLabel} ${totalLabel}` : undefined)

  // A call that comes before the rental and the listing are there is dropped, not kept for later.
  const trackBookingPriceCreated = useStableCallback<void>(() => {
    if (!spaceRental || !listing._id) return
    BookingPriceCreatedAnalytics({ ...review, email })
  })

  return {
    // Sends the same request as the effect, but without looking at the focus.
    refresh: () => void dispatch(getBookingPricingNew({ listingId, disableSalesTax })),
    spaceRental,
    bookingInformation,
    hasFailed,
    totalAmountLabel,
    totalLabel,
    trackBookingPriceCreated,
  }
}
