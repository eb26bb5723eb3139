import { createContext, useContext, useEffect, useEffectEvent, type ReactNode } from 'react'
import { useDispatch } from 'react-redux'
import { getCurrencyFromListing } from 'app/i18n/currency'
import { CLASSIC_PAYMENT_FORMATTING } from 'app/i18n/datePatterns'
import { formatDateAs } from 'app/i18n/dates'
import type { BookingBundle } from 'app/records/bookings/bookingBundle'
import { convertReviewDatesToSchedule } from 'app/records/bookings/bookingSchedule'
import { selectListingFailure } from 'app/records/listings/listingSelectors'
import { useListing } from 'app/records/listings/useListing'
import { usePaymentHistory } from 'app/screens/ManageBooking/usePaymentHistory'
import { useRetryOnReconnect } from 'app/services/server/useRetryOnReconnect'
import { useAppSelector } from 'app/session/useAppSelector'
import { getLastPayment, getQuotedAddOns, getUpdatePrices } from './reviewPricing'
import { getAddOnsToSend } from './updateBookingSelectors'
import { getUpdateBookingPricing } from './updateBookingSlice'
import { useBookingChange } from './useBookingChange'

/** Refetches the price of a change after each edit. Returns a function that retries. */
function useUpdateQuote(bookingId: string, isListingLoaded: boolean) {
  const dispatch = useDispatch()
  const change = useBookingChange(bookingId)
  const request = {
    bookingId,
    schedule: convertReviewDatesToSchedule(change.reviewDates),
    numOfGuests: change.numOfGuests,
    addOns: getAddOnsToSend(change),
    alcoholConsumed: change.alcoholConsumed,
    ...(change.applyCredits && { cvCreditAmount: change.creditsToApply }),
  }

  function fetchQuote() {
    if (change.reviewDates.length > 0) dispatch(getUpdateBookingPricing(request))
  }
  const onRequestChange = useEffectEvent(fetchQuote)
  // Compared by value: some parts of the request are new objects on each render.
  const content = JSON.stringify(request)
  useEffect(() => {
    if (isListingLoaded) onRequestChange()
  }, [isListingLoaded, content])
  return fetchQuote
}

/** A guest's change of a booking with its price, or the error of loading it. */
function useUpdatePricing(booking: BookingBundle) {
  const { booking_id: bookingId = '', calculations } = booking.details ?? {}
  const listingId = booking.details?.listing?.listing_id ?? ''
  const { listing, isLoaded, load } = useListing(listingId)
  const listingError = useAppSelector((state) => selectListingFailure(state, listingId))
  const fetchQuote = useUpdateQuote(bookingId, isLoaded)
  const change = useBookingChange(bookingId)
  const { pendingUpdateQuote: quote, isLoadingQuote: isQuoting } = change
  const { history, upcomingHistory } = usePaymentHistory(bookingId)
  const isQuoted = Boolean(quote.master)
  const error = isLoaded ? change.updateQuoteFailureMessage : listingError
  const hasFailed = !isQuoting && !!error
  useRetryOnReconnect(isLoaded && hasFailed, fetchQuote)

  const { totalAmountPaid, totalAmountScheduled, ...prices } = getUpdatePrices(
    quote,
    Number(calculations?.guest?.payment) || 0,
  )
  const paid = getLastPayment(history)
  const scheduled = getLastPayment(upcomingHistory)
  const chargeDate = quote.master?.split_payment_charge_date
  return {
    ...prices,
    bookingId,
    booking,
    quote,
    listing,
    isListingLoaded: isLoaded,
    currency: getCurrencyFromListing(listing),
    addOns: getQuotedAddOns(change.selectedAddons, quote),
    amountHistorySummary: {
      paid: { totalAmountPaid, lastPaymentDate: paid.date, lastPaymentCard: paid.card },
      scheduled: {
        totalAmountScheduled,
        // The change may move the payment to an earlier day.
        lastPaymentScheduledDate: chargeDate
          ? formatDateAs(chargeDate, CLASSIC_PAYMENT_FORMATTING)
          : scheduled.date,
        lastPaymentScheduledCard: scheduled.card,
      },
    },
    isLoading: isQuoting || (!(isLoaded && isQuoted) && !hasFailed),
    /** Empty while the price is up to date, and if the attendees field shows an error of its own. */
    error: hasFailed && !change.attendeeErrorMessage ? error : '',
    isQuoted,
    retry: isLoaded ? fetchQuote : load,
  }
}

const ReviewPricingContext = createContext<ReturnType<typeof useUpdatePricing> | null>(null)

type Props = { booking: BookingBundle; children: ReactNode }

/** Provides the booking to all steps of a guest's change, and keeps its price up to date. */
export const ReviewPricingContextProvider = ({ booking, children }: Props) => (
  <ReviewPricingContext value={useUpdatePricing(booking)}>{children}</ReviewPricingContext>
)

export function useReviewPricing() {
  const pricing = useContext(ReviewPricingContext)
  if (!pricing) throw new Error('useReviewPricing needs a ReviewPricingContextProvider')
  return pricing
}
