import { useIsFocused } from '@react-navigation/native'
import { useLeaveWarning } from 'app/platform/links/leaveWarning'
import { useListing } from 'app/records/listings/useListing'
import { useKeptRecord } from 'app/services/state/useKeptRecord'
import { useAppSelector } from 'app/session/useAppSelector'
import { selectReviewPricingDates } from './newBookingSelectors'

/**
 * Keeps the booking in progress of a listing, and the inquiry about it, while its page or one of its steps is
 * open.
 */
export const useNewBooking = (listingId: string) => useKeptRecord('listingId', listingId)

/**
 * As `useNewBooking`, for a step of the booking. Returns the listing. Once days are chosen, the browser warns before
 * the page is closed.
 */
export function useBookingStep(listingId: string) {
  useNewBooking(listingId)
  const hasDays = useAppSelector((state) => selectReviewPricingDates(state, listingId)).length > 0
  useLeaveWarning(useIsFocused() && hasDays)
  return useListing(listingId).listing
}
