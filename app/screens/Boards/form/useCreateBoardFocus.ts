/*
 * Fills in the activity and location of a new board from the screen below the form, and reports
 * views of the form to analytics. The navigation state says which screen that is, and the store
 * supplies its values. They are written through the form state that the other form components
 * share, so a prefilled value shows up there like a typed one.
 */
import { useFocusEffect, useIsFocused, useNavigationState } from '@react-navigation/native'
import { useCallback, useEffect, useEffectEvent } from 'react'
import { TrackBoardFormViewed } from 'app/analytics/boardEvents'
import { selectBoardsOrigin } from 'app/records/boards/boardsSelectors'
import { selectListing } from 'app/records/listings/listingSelectors'
import { filterSelector } from 'app/records/search/searchSelectors'
import type { ListingParams } from 'app/screens/Listing/listingParams'
import { useListingAddress } from 'app/services/listings/listingTexts'
import { useAppSelector } from 'app/session/useAppSelector'
import { useBoardForm } from './useBoardForm'

/** Activity and location, from the listing page or the search results below the form. */
function useKnownDetails() {
  // Skips the screen that offers to share the previous new board.
  const below = useNavigationState(({ routes }) =>
    routes.slice(0, -1).findLast(({ name }) => name !== 'ShareBoardScreen'),
  )
  const { _id: listingId } = (below?.params ?? {}) as ListingParams['ListingScreen']
  // Hooks must run on each render in the same order, so the listing is looked up even above the
  // search results, then with an empty id.
  const listing = useAppSelector((state) => selectListing(state, listingId ?? ''))
  const { nonNeighborhoodAddress } = useListingAddress(listing)
  const { keyword, location } = useAppSelector(filterSelector)
  if (below?.name === 'ListingScreen') {
    return { activity: listing.use_type, location: nonNeighborhoodAddress }
  }
  if (below?.name === 'SearchScreen') return { activity: keyword, location }
  return {}
}

/** On focus of the form for a new board: prefills empty fields, and tracks the view. */
export function useCreateBoardFocus() {
  const known = useKnownDetails()
  const { listingId, values, updateValues } = useBoardForm()
  const { activity, location } = values
  const origin = useAppSelector(selectBoardsOrigin)

  const isFocused = useIsFocused()
  const fill = useEffectEvent(updateValues)
  // Known values are dependencies because a listing may arrive in the store after the form has
  // gained focus. The effect event calls the latest updateValues without making it a dependency.
  useEffect(() => {
    if (!isFocused) return
    if (!activity && known.activity) fill({ activity: known.activity })
    if (!location && known.location) fill({ location: known.location })
  }, [isFocused, activity, location, known.activity, known.location])
  useFocusEffect(
    useCallback(() => {
      TrackBoardFormViewed({ listingId, activity: activity ?? '', origin })
    }, [listingId, activity, origin]),
  )
}
