import { createContext, useContext, useEffect, useEffectEvent, type ReactNode } from 'react'
import { useDispatch } from 'react-redux'
import { getCurrencyFromListing } from 'app/i18n/currency'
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

/** Asks for the price of a change anew with each edit. The result asks once more. */
function useUpdateQuote(bookingId: string, isListingHeld: boolean) {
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

  function ask() {
    if (change.reviewDates.length > 0) dispatch(getUpdateBookingPricing(request))
  }
  const askForChange = useEffectEvent(ask)
  // Compared by value: some parts of the request are new records at each drawing.
  const content = JSON.stringify(request)
  useEffect(() => {
    if (isListingHeld) askForChange()
  }, [isListingHeld, content])
  return ask
}

/** A guest's change of a booking, what it costs, and why that isn't known when it isn't. */
function useUpdatePricing(booking: BookingBundle) {
  const { booking_id: bookingId = '', calculations } = booking.details ?? {}
  const listingId = booking.details?.listing?.listing_id ?? ''
  const { listing, isLoaded, load } = useListing(listingId)
  const listingError = useAppSelector((state) => selectListingFailure(state, listingId))
  const ask = useUpdateQuote(bookingId, isLoaded)
  const change = useBookingChange(bookingId)
  const { pendingUpdateQuote: quote, isLoadingQuote: isQuoting } = change
  const { history, upcomingHistory } = usePaymentHistory(bookingId)
  const isQuoted = Boolean(quote.master)
  const error = isLoaded ? change.updateQuoteFailureMessage : listingError
  const hasFailed = !isQuoting && !!error
  useRetryOnReconnect(isLoaded && hasFailed, ask)

  const { totalAmountPaid, totalAmountScheduled, ...prices } = getUpdatePrices(
    quote,
    Number(calculations?.guest?.payment) || 0,
  )
  const paid = getLastPayment(history)
  const scheduled = getLastPayment(upcomingHistory)
  return {
    ...prices,
    bookingId,
    booking,
    quote,
    listing,
    isListingHeld: isLoaded,
    currency: getCurrencyFromListing(listing),
    addOns: getQuotedAddOns(change.selectedAddons, quote),
    amountHistorySummary: {
      paid: { totalAmountPaid, lastPaymentDate: paid.date, lastPaymentCard: paid.card },
      scheduled: {
        totalAmountScheduled,
        lastPaymentScheduledDate: scheduled.date,
        lastPaymentScheduledCard: scheduled.card,
      },
    },
    isLoading: isQuoting || (!(isLoaded && isQuoted) && !hasFailed),
    /** Empty while the price is that of what the guest has chosen, or the attendees' field says more. */
    error: hasFailed && !change.attendeeErrorMessage ? error : '',
    isQuoted,
    retry: isLoaded ? ask : load,
  }
}

const ReviewPricingContext = createContext<ReturnType<typeof useUpdatePricing> | null>(null)

type Props = { booking: BookingBundle; children: ReactNode }

/** Tells all steps of a guest's change which booking is changed, and keeps its price up to date. */
export const ReviewPricingContextProvider = ({ booking, children }: Props) => (
  <ReviewPricingContext value={useUpdatePricing(booking)}>{children}</ReviewPricingContext>
)

export function useReviewPricing() {
  const pricing = useContext(ReviewPricingContext)
  if (!pricing) throw new Error('useReviewPricing needs a ReviewPricingContextProvider')
  return pricing
}
