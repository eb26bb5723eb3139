/*
 * Connects the `Credits` view to the store: it reads the credits, the split payment choice and the
 * loading flags, and dispatches `applyCorvantiaCredits` when the guest switches credits on or off.
 * It holds no state of its own, so the switch shows what the store says.
 */
import { useDispatch } from 'react-redux'
import { selectDraftListing } from 'app/screens/NewBooking/bookingDrafts'
import { applyCorvantiaCredits } from 'app/screens/NewBooking/checkoutSlice'
import {
  selectCheckoutCreditsState,
  selectReviewPricingLoading,
  selectSplitPaymentVariant,
} from 'app/screens/NewBooking/quoteSelectors'
import { SplitPaymentVariant } from 'app/screens/NewBooking/splitPaymentVariant'
import { useAppSelector } from 'app/session/useAppSelector'
import { Credits } from 'app/screens/NewBooking/Credits'

/** Puts the guest's credits toward the booking in progress. */
export function CreditsSection() {
  const dispatch = useDispatch()
  const credits = useAppSelector(selectCheckoutCreditsState)
  const { applyCredits, cvCredits, cvCreditsLoading, processedCredits } = credits
  const variant = useAppSelector(selectSplitPaymentVariant)
  const isPriceLoading = useAppSelector(selectReviewPricingLoading)
  // Both flags must be down before `processedCredits` counts. With 50 available and 30 processed,
  // applied credits show 50 while either one loads and 30 afterwards. A missing amount shows as 0.
  const isQuoted = !cvCreditsLoading && !isPriceLoading
  const { prices } = useAppSelector(selectDraftListing)
  return (
    <Credits
      prices={prices}
      applyCredits={applyCredits}
      onPressApplyCredits={(apply) => void dispatch(applyCorvantiaCredits(apply))}
      // Until the new quote tells how many it takes, those that it was asked to take.
      cvCredits={(applyCredits && isQuoted ? processedCredits : cvCredits) ?? 0}
      loadingCVCredits={isPriceLoading}
      isPaidInParts={variant === SplitPaymentVariant.PayPart}
    />
  )
}
