/*
 * Gathers what getDatedPricingSteps needs, partly from the store and partly from the caller, and
 * returns its answer together with the proposed day. The estimate, the proposed day and the dates
 * are reduced to yes or no on the way, while the quoted total is passed on as it is.
 */
import { selectReviewPricingDates } from 'app/records/bookingInProgress/newBookingSelectors'
import { selectBookingTotalPrice } from 'app/records/bookingInProgress/quoteSelectors'
import { selectProposedDay } from 'app/records/bookingInProgress/searchedDay'
import type { PriceEstimate } from 'app/services/listings/convertPriceEstimateDto'
import { useAppSelector } from 'app/session/useAppSelector'
import { getDatedPricingSteps } from './bookingSheet/bookingSheetSteps'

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
  const proposedDay = useAppSelector((state) => selectProposedDay(state, listingId))
  const quoteTotal = useAppSelector((state) => selectBookingTotalPrice(state, listingId))
  const hasDays = useAppSelector((state) => selectReviewPricingDates(state, listingId)).length > 0
  // The steps are spread first, so proposedDay is the store's value even if they had a field of
  // that name.
  return {
    ...getDatedPricingSteps({
      userShouldSeeTotalPrice,
      isFullService,
      hasEstimate: !!priceEstimate,
      isLoading,
      quoteTotal,
      hasPrefilledDate: !!proposedDay,
      hasDays,
    }),
    proposedDay,
  }
}
