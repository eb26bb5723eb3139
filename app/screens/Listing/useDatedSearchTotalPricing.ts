import {
  selectReviewPricingDates,
  selectSearchedDay,
} from 'app/records/bookingInProgress/newBookingSelectors'
import { selectBookingTotalPrice } from 'app/records/bookingInProgress/quoteSelectors'
import type { PrefilledDate } from 'app/records/search/searchSlice'
import type { PriceEstimate } from 'app/services/listings/convertPriceEstimateDto'
import { useAppSelector } from 'app/session/useAppSelector'
import { getDatedPricingSteps } from './bookingSheet/bookingSheetSteps'

type SearchedDay = Pick<PrefilledDate, 'dateString' | 'startTime' | 'endTime'>

/** Turns the day of a search into the selected days of a booking. */
export function getDaysFromPrefilledDate({ dateString, startTime, endTime }: SearchedDay) {
  return [{ date: dateString, startTime, endTime }]
}

type Options = {
  listingId: string
  /** A price request is pending. */
  isLoading: boolean
  priceEstimate: PriceEstimate | null
  isFullService?: boolean
  userShouldSeeTotalPrice?: boolean
}

/** Whether to prefill the booking with the day of the search, and whether to fetch its price. */
export function useDatedSearchTotalPricing({
  listingId,
  isLoading,
  priceEstimate,
  isFullService = false,
  userShouldSeeTotalPrice = false,
}: Options) {
  const prefilledDate = useAppSelector((state) => selectSearchedDay(state, listingId))
  const quoteTotal = useAppSelector((state) => selectBookingTotalPrice(state, listingId))
  const hasDays = useAppSelector((state) => selectReviewPricingDates(state, listingId)).length > 0
  return {
    ...getDatedPricingSteps({
      userShouldSeeTotalPrice,
      isFullService,
      hasEstimate: !!priceEstimate,
      isLoading,
      quoteTotal,
      hasPrefilledDate: !!prefilledDate,
      hasDays,
    }),
    searchedDays: prefilledDate ? getDaysFromPrefilledDate(prefilledDate) : null,
  }
}
