/*
 * Connects the credits control to the quote of one listing. The amount it shows depends on whether
 * credits are applied and whether the quote has caught up, and a press dispatches the new choice,
 * which comes back through the selectors.
 */
import { useDispatch } from 'react-redux'
import { applyCorvantiaCredits } from 'app/records/bookingInProgress/checkoutSlice'
import {
  selectCheckoutCreditsState,
  selectHasCurrentPrice,
  selectPaysPartNow,
  selectReviewPricingLoading,
} from 'app/records/bookingInProgress/quoteSelectors'
import { selectListing } from 'app/records/listings/listingSelectors'
import { Credits } from 'app/screens/NewBooking/Credits'
import { useAppSelector } from 'app/session/useAppSelector'

/** Applies the guest's credits to the booking in progress. */
export function CreditsSection({ listingId }: { listingId: string }) {
  const dispatch = useDispatch()
  const credits = useAppSelector((state) => selectCheckoutCreditsState(state, listingId))
  const { applyCredits, cvCredits, cvCreditsLoading, processedCredits } = credits
  const isPaidInParts = useAppSelector((state) => selectPaysPartNow(state, listingId))
  const isPriceLoading = useAppSelector((state) => selectReviewPricingLoading(state, listingId))
  const hasPrice = useAppSelector((state) => selectHasCurrentPrice(state, listingId))
  // Both conditions are needed before the deducted amount can be shown. With cvCredits 100 and
  // processedCredits 40, applied credits show as 100 while either is unmet and as 40 afterwards.
  // If they are not applied, it stays 100, and a missing amount becomes 0.
  const isQuoted = !cvCreditsLoading && hasPrice
  const { prices } = useAppSelector((state) => selectListing(state, listingId))
  return (
    <Credits
      prices={prices}
      applyCredits={applyCredits}
      onPressApplyCredits={(isApplied) =>
        void dispatch(applyCorvantiaCredits({ listingId, isApplied }))
      }
      // The credits that the quote deducts; until it has loaded, those that the guest can use.
      cvCredits={(applyCredits && isQuoted ? processedCredits : cvCredits) ?? 0}
      loadingCVCredits={isPriceLoading}
      isPaidInParts={isPaidInParts}
    />
  )
}
