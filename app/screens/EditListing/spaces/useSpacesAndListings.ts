import { useCallback } from 'react'
import { useDispatch } from 'react-redux'
import { FAILURE, LOADING, SUCCESS } from 'app/basics/constants'
import { useOnScreenFocus } from 'app/navigation/useOnScreenFocus'
import {
  selectMyListings,
  selectMySpaces,
  getProfileListingsRequest,
  getProfileSpacesRequest,
} from 'app/records/spaces/spacesSlice'
import { getAmenitiesListRequest } from 'app/screens/EditListing/about/amenitiesSlice'
import { profilesSsoIdSelector } from 'app/session/profileSelectors'
import type { RootState } from 'app/session/rootState'
import { useAppSelector } from 'app/session/useAppSelector'

/** Waits for both: without its listings a space would look empty. A failed refetch keeps what was loaded before. */
function selectStatus(state: RootState) {
  const { profileSpaces, profileListings, haveSpacesFailed, haveListingsFailed } = state.spaces
  const id = profilesSsoIdSelector(state) ?? ''
  const lacksSpaces = haveSpacesFailed && !profileSpaces[id]?.length
  if (lacksSpaces || (haveListingsFailed && !profileListings[id])) return FAILURE
  return profileSpaces[id] && profileListings[id] ? SUCCESS : LOADING
}

/** The host's spaces and listings, refetched on focus together with the amenities for their editors. */
export function useSpacesAndListings() {
  const dispatch = useDispatch()
  const ssoId = useAppSelector(profilesSsoIdSelector)
  // Hosts also add spaces and listings on the web site.
  const load = useCallback(() => {
    if (ssoId) {
      dispatch(getProfileSpacesRequest({ ssoId }))
      dispatch(getProfileListingsRequest({ ssoId }))
    }
    dispatch(getAmenitiesListRequest())
  }, [dispatch, ssoId])
  useOnScreenFocus(load)
  return {
    mySpaces: useAppSelector(selectMySpaces),
    myListings: useAppSelector(selectMyListings),
    status: useAppSelector(selectStatus),
    retry: load,
  }
}
