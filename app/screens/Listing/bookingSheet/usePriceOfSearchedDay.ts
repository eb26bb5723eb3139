import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { useDispatch } from 'react-redux'
import { useShouldSeeTotalPrice } from 'app/analytics/useExperimentValues'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import { selectPriceEstimate } from 'app/records/listings/listingSelectors'
import { submitDateAndTimeForReviewSuccess } from 'app/screens/NewBooking/bookingCalendarSlice'
import { selectPrefilledDate } from 'app/screens/NewBooking/newBookingSelectors'
import { selectReviewPricingLoading } from 'app/screens/NewBooking/quoteSelectors'
import { getBookingPricingNew } from 'app/screens/NewBooking/reviewPricingSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import { useDatedSearchTotalPricing } from 'app/screens/Listing/useDatedSearchTotalPricing'

/**
 * Takes over the day of the search that led to the page. The raised sheet asks for its price by
 * itself, where it shows one.
 */
export function usePriceOfSearchedDay(listing: ListingDetails, isPreviewLocked: boolean) {
  const dispatch = useDispatch()
  // The pages below read the same store.
  const isFocused = useIsFocused()
  const prefilledDate = useAppSelector(selectPrefilledDate)
  const steps = useDatedSearchTotalPricing({
    isLoading: useAppSelector(selectReviewPricingLoading),
    priceEstimate: useAppSelector((state) => selectPriceEstimate(state, listing._id)),
    isFullService: listing.full_service?.active,
    userShouldSeeTotalPrice: useShouldSeeTotalPrice(),
  })

  const takeDay = useEffectEvent(() => {
    const { submitDateAndTimePayload: day } = steps
    if (day) dispatch(submitDateAndTimeForReviewSuccess(day))
  })
  const shouldTakeDay = isFocused && steps.shouldSetDateAndTimeToGetTotalPricingForPrefilledDate
  useEffect(() => {
    if (shouldTakeDay) takeDay()
  }, [shouldTakeDay, prefilledDate])

  const shouldAskForPrice = isFocused && isPreviewLocked && steps.shouldGetPricingForDate
  useEffect(() => {
    if (shouldAskForPrice) dispatch(getBookingPricingNew({ disableSalesTax: true }))
  }, [dispatch, shouldAskForPrice])
}
