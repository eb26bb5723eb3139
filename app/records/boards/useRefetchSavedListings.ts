import { useCallback } from 'react'
import { useDispatch } from 'react-redux'
import { useOnScreenFocus } from 'app/navigation/useOnScreenFocus'
import { getListingBoardsRequest } from './allBoardsSlice'

/** Refetches the saved listings on focus: they may have changed on another screen, or on another device. */
export function useRefetchSavedListings(isSignedIn: boolean) {
  const dispatch = useDispatch()
  useOnScreenFocus(
    useCallback(() => {
      if (isSignedIn) dispatch(getListingBoardsRequest())
    }, [dispatch, isSignedIn]),
  )
}
