import { useDispatch } from 'react-redux'
import { selectDraftListing } from 'app/screens/NewBooking/bookingDrafts'
import { applyCorvantiaCredits } from 'app/screens/NewBooking/checkoutSlice'
import {
  selectCheckoutCreditsState,
  selectReviewPricingLoading,
} from 'app/screens/NewBooking/quoteSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { Credits } from 'app/screens/NewBooking/Credits'

/** Puts the guest's credits toward the booking in progress. */
export function CreditsSection() {
  const dispatch = useDispatch()
  const { applyCredits, cvCredits, processedCredits } = useAppSelector(selectCheckoutCreditsState)
  const { prices } = useAppSelector(selectDraftListing)
  return (
    <Credits
      prices={prices}
      applyCredits={applyCredits}
      onPressApplyCredits={(apply) => void dispatch(applyCorvantiaCredits(apply))}
      cvCredits={(applyCredits ? processedCredits : cvCredits) ?? 0}
      loadingCVCredits={useAppSelector(selectReviewPricingLoading)}
    />
  )
}
