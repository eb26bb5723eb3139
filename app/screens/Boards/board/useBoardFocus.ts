import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { useDispatch } from 'react-redux'
import { screenNames } from 'app/analytics/screenKeys'
import { addOSTrigger } from 'app/screens/Account/push'
import { selectIsAuthorized, selectIsSagaReady } from 'app/screens/Auth/authSelectors'
import { getListingBoardsRequest } from 'app/screens/Boards/allBoardsSlice'
import { getBoardRequest } from 'app/screens/Boards/boardSlice'
import { useAppSelector } from 'app/session/useAppSelector'

/** Loads the board, and what the hearts on it show, whenever its screen is shown. */
export function useBoardFocus(externalId: string) {
  const dispatch = useDispatch()
  const isAuthorized = useAppSelector(selectIsAuthorized)
  // A link can open the screen before anything answers its requests.
  const isSagaReady = useAppSelector(selectIsSagaReady)

  useFocusEffect(
    useCallback(() => {
      if (isSagaReady) dispatch(getBoardRequest(externalId))
    }, [dispatch, externalId, isSagaReady]),
  )
  useFocusEffect(
    useCallback(() => {
      if (!isSagaReady || !isAuthorized) return
      addOSTrigger('screen', screenNames.BoardScreen ?? '')
      dispatch(getListingBoardsRequest(undefined))
    }, [dispatch, isAuthorized, isSagaReady]),
  )
}
