/*
 * Drives two effects from one set of steps, and both run only while the page is focused. The first
 * stores the proposed day as the booking's only day; the second requests a price, but just for a
 * locked preview. The hook returns nothing: its results reach the sheet through the store.
 */
import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { useDispatch } from 'react-redux'
import { useShouldSeeTotalPrice } from 'app/analytics/useExperimentValues'
import { submitDateAndTimeForReviewSuccess } from 'app/records/bookingInProgress/bookingCalendarSlice'
import { selectReviewPricingLoading } from 'app/records/bookingInProgress/quoteSelectors'
import { getBookingPricingNew } from 'app/records/bookingInProgress/reviewPricingSlice'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import { selectPriceEstimate } from 'app/records/listings/listingSelectors'
import { selectPrefilledDate } from 'app/records/search/searchSelectors'
import { useDatedSearchTotalPricing } from 'app/screens/Listing/useDatedSearchTotalPricing'
import { useAppSelector } from 'app/session/useAppSelector'

/**
 * Prefills the booking with the day of the search that led to the page. The expanded sheet fetches the price
 * itself, unless it is locked for a preview.
 */
export function usePriceOfSearchedDay(listing: ListingDetails, isPreviewLocked: boolean) {
  const dispatch = useDispatch()
  const isFocused = useIsFocused()
  const prefilledDate = useAppSelector(selectPrefilledDate)
  const listingId = listing._id
  const steps = useDatedSearchTotalPricing({
    listingId,
    isLoading: useAppSelector((state) => selectReviewPricingLoading(state, listingId)),
    priceEstimate: useAppSelector((state) => selectPriceEstimate(state, listingId)),
    isFullService: listing.full_service?.active,
    userShouldSeeTotalPrice: useShouldSeeTotalPrice(),
  })

  // An effect event reads the steps of the latest render, so they needn't be a dependency that
  // would run the effect again. Without a proposed day nothing is dispatched.
  const prefillDay = useEffectEvent(() => {
    const { proposedDay } = steps
    if (proposedDay) {
      dispatch(submitDateAndTimeForReviewSuccess({ listingId, days: [proposedDay] }))
    }
  })
  // A page covered by another screen leaves the booking alone. When focus returns, the flag turns
  // true again and the effect runs if the day is still missing.
  const shouldPrefillDay = isFocused && steps.shouldSetDateAndTimeToGetTotalPricingForPrefilledDate
  // `prefilledDate` isn't read inside, but a new search date has to run the prefill again even if
  // the flag stays true.
  useEffect(() => {
    if (shouldPrefillDay) prefillDay()
  }, [shouldPrefillDay, prefilledDate])

  // A single boolean keeps unrelated renders from requesting the price again; only a change of the
  // flag or of the listing does.
  const shouldFetchPrice = isFocused && isPreviewLocked && steps.shouldGetPricingForDate
  useEffect(() => {
    if (shouldFetchPrice) dispatch(getBookingPricingNew({ listingId, disableSalesTax: true }))
  }, [dispatch, listingId, shouldFetchPrice])
}
