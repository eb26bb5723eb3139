import { useCallback } from 'react'
import { useDispatch } from 'react-redux'
import { useOnScreenFocus } from 'app/navigation/useOnScreenFocus'
import { getListingBoardsRequest } from './allBoardsSlice'

/** Keeps the hearts of a screen true: the boards may have changed on another one, or on another device. */
export function useHearts(isSignedIn: boolean) {
  const dispatch = useDispatch()
  useOnScreenFocus(
    useCallback(() => {
      if (isSignedIn) dispatch(getListingBoardsRequest())
    }, [dispatch, isSignedIn]),
  )
}
