import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { getAmenitiesListRequest } from 'app/screens/EditListing/about/amenitiesSlice'
import {
  profilesSsoIdSelector,
  selectMyListings,
  selectMySpaces,
} from 'app/session/profileSelectors'
import { getProfileListingsRequest, getProfileSpacesRequest } from 'app/session/profilesSlice'
import { useAppSelector } from 'app/session/useAppSelector'

/** The host's own, loaded anew, and what their editors need. */
export function useSpacesAndListings() {
  const dispatch = useDispatch()
  const ssoId = useAppSelector(profilesSsoIdSelector)
  useEffect(() => {
    if (ssoId) {
      dispatch(getProfileSpacesRequest({ ssoId }))
      dispatch(getProfileListingsRequest({ ssoId }))
    }
    dispatch(getAmenitiesListRequest())
  }, [dispatch, ssoId])
  return {
    mySpaces: useAppSelector(selectMySpaces),
    myListings: useAppSelector(selectMyListings),
  }
}
