import { createContext, useContext, useEffect, useEffectEvent, type ReactNode } from 'react'
import { useDispatch } from 'react-redux'
import { getCurrencyFromListing } from 'app/i18n/currency'
import { localized } from 'app/i18n/localized'
import { selectActiveBooking } from 'app/records/bookings/bookingsSelectors'
import { convertReviewDatesToSchedule } from 'app/records/bookings/bookingSchedule'
import { selectActiveListing, selectListingError } from 'app/records/listings/listingSelectors'
import { getListing } from 'app/records/listings/listingsSlice'
import { usePaymentHistory } from 'app/screens/ManageBooking/usePaymentHistory'
import type { useOwnBooking } from 'app/screens/ManageBooking/useOwnBooking'
import { useRetryOnReconnect } from 'app/services/server/useRetryOnReconnect'
import { useAppSelector } from 'app/session/useAppSelector'
import { getLastPayment, getQuotedAddOns, getUpdatePrices } from './reviewPricing'
import {
  selectAddOnsToSend,
  selectCreditsToApply,
  selectGuestApplyCredits,
  selectGuestUpdateReviewDates,
  selectNumOfUpdateGuests,
  selectPendingUpdateQuote,
  selectUpdateAlcoholConsumed,
  selectUpdatedAddons,
  selectUpdateQuoteError,
  selectUpdateQuoteLoading,
} from './updateBookingSelectors'
import { getUpdateBookingPricing } from './updateBookingSlice'

type OwnBooking = ReturnType<typeof useOwnBooking>

/** Asks for the price of the change anew with each edit. The result asks once more. */
function useUpdateQuote({ isHeld }: OwnBooking) {
  const dispatch = useDispatch()
  const { listing, booking_id: bookingId = '' } = useAppSelector(selectActiveBooking)?.details ?? {}
  const listingId = listing?.listing_id ?? ''
  const isListingOpen = useAppSelector(selectActiveListing)._id === listingId
  const reviewDates = useAppSelector(selectGuestUpdateReviewDates)
  const creditsToApply = useAppSelector(selectCreditsToApply)
  const applyCredits = useAppSelector(selectGuestApplyCredits)
  const request = {
    bookingId,
    schedule: convertReviewDatesToSchedule(reviewDates),
    numOfGuests: useAppSelector(selectNumOfUpdateGuests),
    addOns: useAppSelector(selectAddOnsToSend),
    alcoholConsumed: useAppSelector(selectUpdateAlcoholConsumed),
    ...(applyCredits && { cvCreditAmount: creditsToApply }),
  }

  function ask() {
    if (!isListingOpen) dispatch(getListing({ listingId }))
    else if (reviewDates.length > 0) dispatch(getUpdateBookingPricing(request))
  }
  const askForChange = useEffectEvent(ask)
  // Compared by value: some parts of the request are new records at each drawing.
  const content = JSON.stringify(request)
  useEffect(() => {
    if (isHeld) askForChange()
  }, [isHeld, content, listingId, isListingOpen])
  return { ask, isListingOpen }
}

/** What the change costs, and why that isn't known when it isn't. */
function useUpdatePricing(ownBooking: OwnBooking) {
  const { ask, isListingOpen } = useUpdateQuote(ownBooking)
  const { isHeld } = ownBooking
  const booking = useAppSelector(selectActiveBooking)
  const listing = useAppSelector(selectActiveListing)
  const quote = useAppSelector(selectPendingUpdateQuote)
  const isQuoting = useAppSelector(selectUpdateQuoteLoading)
  const quoteError = useAppSelector(selectUpdateQuoteError)
  const listingError = useAppSelector(selectListingError)
  const { history, upcomingHistory } = usePaymentHistory(ownBooking.bookingId)
  const isQuoted = Boolean(quote.master)
  const bookingError = ownBooking.hasFailed ? localized('components.load_failure.message') : ''
  const pricingError = isListingOpen ? quoteError : listingError
  const error = isHeld ? pricingError : bookingError
  const hasFailed = !isQuoting && !!error
  useRetryOnReconnect(isHeld && hasFailed, ask)

  const { totalAmountPaid, totalAmountScheduled, ...prices } = getUpdatePrices(
    quote,
    Number(booking?.details?.calculations?.guest?.payment) || 0,
  )
  const paid = getLastPayment(history)
  const scheduled = getLastPayment(upcomingHistory)
  return {
    ...prices,
    currency: getCurrencyFromListing(listing),
    addOns: getQuotedAddOns(useAppSelector(selectUpdatedAddons), quote),
    amountHistorySummary: {
      paid: { totalAmountPaid, lastPaymentDate: paid.date, lastPaymentCard: paid.card },
      scheduled: {
        totalAmountScheduled,
        lastPaymentScheduledDate: scheduled.date,
        lastPaymentScheduledCard: scheduled.card,
      },
    },
    isLoading: isQuoting || (!(isHeld && isQuoted) && !hasFailed),
    /** Empty while the price is that of what the guest has chosen. */
    error: hasFailed ? error : '',
    isQuoted,
    retry: isHeld ? ask : ownBooking.load,
  }
}

const ReviewPricingContext = createContext<ReturnType<typeof useUpdatePricing> | null>(null)

type Props = { ownBooking: OwnBooking; children: ReactNode }

/** Keeps the price of a guest's change up to date for all of its steps. */
export const ReviewPricingContextProvider = ({ ownBooking, children }: Props) => (
  <ReviewPricingContext value={useUpdatePricing(ownBooking)}>{children}</ReviewPricingContext>
)

export function useReviewPricing() {
  const pricing = useContext(ReviewPricingContext)
  if (!pricing) throw new Error('useReviewPricing needs a ReviewPricingContextProvider')
  return pricing
}
