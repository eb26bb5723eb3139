import { useState } from 'react'
import { useDispatch } from 'react-redux'
import { SpaceTypeVariant } from 'app/records/prices/bookingInformation'
import { selectActiveListing } from 'app/records/listings/listingSelectors'
import { useCancellationPolicy, useListingAddress } from 'app/services/listings/listingTexts'
import { allowShowCredits } from 'app/services/places/countryRules'
import { selectCancellationPolicies } from 'app/session/envSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import {
  selectCreditsLoading,
  selectCreditsToApply,
  selectGuestApplyCredits,
  selectPendingUpdateQuote,
} from './updateBookingSelectors'
import { toggleApplyCredits } from './updateBookingSlice'

/** What the last step of a change tells of the listing, the policy and the credits. */
export function useUpdateCheckoutDetails() {
  const dispatch = useDispatch()
  const activeListing = useAppSelector(selectActiveListing)
  const bookingInformation = useAppSelector(selectPendingUpdateQuote)
  const creditsToApply = useAppSelector(selectCreditsToApply)
  const { address } = useListingAddress(activeListing)
  const quoted = bookingInformation.children?.findLast(
    ({ type }) => type === SpaceTypeVariant.Rental,
  )?.meta?.booking?.cancellation_policy
  // A quote without the space leaves the policy as it was.
  const [policy, setPolicy] = useState(quoted)
  if (quoted && quoted.id !== policy?.id) setPolicy(quoted)
  const { localizedCancellationPolicy } = useCancellationPolicy(
    useAppSelector(selectCancellationPolicies),
    quoted ?? policy,
    true,
  )
  const { canonical_loc_data, country } = activeListing
  return {
    activeListing,
    bookingInformation,
    listingAddress: address,
    localizedCancellationPolicy,
    creditsToApply,
    applyCredits: useAppSelector(selectGuestApplyCredits),
    creditsLoading: useAppSelector(selectCreditsLoading),
    showCredits: allowShowCredits(
      canonical_loc_data?.country?.short_name ?? country,
      creditsToApply,
    ),
    onPressApplyCredits: () => void dispatch(toggleApplyCredits()),
  }
}
