import { useState } from 'react'
import { SpaceTypeVariant } from 'app/records/prices/bookingInformation'
import { useCancellationPolicy, useListingAddress } from 'app/services/listings/listingTexts'
import { allowShowCredits } from 'app/services/places/countryRules'
import { selectCancellationPolicies } from 'app/session/envSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { useReviewPricing } from './ReviewPricingContext'
import { useBookingChange } from './useBookingChange'
import { useChangeForm } from './useChangeForm'

/** The listing, the cancellation policy and the credits for the last step of a change. */
export function useUpdateCheckoutDetails() {
  const { bookingId, listing } = useReviewPricing()
  const change = useBookingChange(bookingId)
  const { updateValues } = useChangeForm(bookingId)
  const { pendingUpdateQuote: bookingInformation, creditsToApply } = change
  const { address } = useListingAddress(listing)
  const quoted = bookingInformation.children?.findLast(
    ({ type }) => type === SpaceTypeVariant.Rental,
  )?.meta?.booking?.cancellation_policy
  // A quote without the rental keeps the previous policy.
  const [policy, setPolicy] = useState(quoted)
  if (quoted && quoted.id !== policy?.id) setPolicy(quoted)
  const { localizedCancellationPolicy } = useCancellationPolicy(
    useAppSelector(selectCancellationPolicies),
    quoted ?? policy,
    true,
  )
  const { canonical_loc_data, country } = listing
  return {
    listing,
    bookingInformation,
    listingAddress: address,
    localizedCancellationPolicy,
    creditsToApply,
    applyCredits: change.applyCredits,
    creditsLoading: change.isLoadingQuote,
    showCredits: allowShowCredits(
      canonical_loc_data?.country?.short_name ?? country,
      creditsToApply,
    ),
    onPressApplyCredits: (wantsCredits: boolean) => updateValues({ wantsCredits }),
  }
}
