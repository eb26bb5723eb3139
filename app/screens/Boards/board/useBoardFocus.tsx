import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { useDispatch } from 'react-redux'
import { screenNames } from 'app/analytics/screenKeys'
import { closeGenericSheet, openGenericSheet } from 'app/components/sheets/genericSheet'
import { useOnScreenFocus } from 'app/navigation/useOnScreenFocus'
import { useRunWhileFocused } from 'app/navigation/useRunWhileFocused'
import { getBoardRequest } from 'app/records/boards/boardSlice'
import { selectIsBoardDuplicated } from 'app/records/boards/boardsSelectors'
import { changeProjectInviteId } from 'app/records/boards/joinBoardSlice'
import { useRefetchSavedListings } from 'app/records/boards/useRefetchSavedListings'
import { selectIsAuthorized, selectIsSagaReady } from 'app/screens/Auth/authSelectors'
import { JoinBoardBottomSheet } from 'app/screens/Boards/sharing/JoinBoardBottomSheet'
import { boardsAccessLevel, useBoardState } from 'app/screens/Boards/useBoardState'
import { addOSTrigger } from 'app/session/push'
import { useAppSelector } from 'app/session/useAppSelector'
import { DuplicatedBoardBottomSheet } from './DuplicatedBoardBottomSheet'

/** On focus of the board's screen: refetches the board and the saved listings, and offers invited users to join. */
export function useBoardFocus(externalId: string, projectInviteId?: string | null) {
  const dispatch = useDispatch()
  const isAuthorized = useAppSelector(selectIsAuthorized)
  // A link can open the screen before the sagas run. Nothing would handle its actions then.
  const isSagaReady = useAppSelector(selectIsSagaReady)
  const isDuplicated = useAppSelector((state) => selectIsBoardDuplicated(state, externalId))
  const { accessLevel } = useBoardState(externalId)
  const isInvited =
    accessLevel === boardsAccessLevel.limitedAuthorizedInvite ||
    accessLevel === boardsAccessLevel.limitedUnauthorizedInvite

  useOnScreenFocus(
    useCallback(() => {
      if (!isSagaReady) return
      // The worker that loads the board also verifies the invitation.
      if (projectInviteId) dispatch(changeProjectInviteId(projectInviteId))
      dispatch(getBoardRequest({ externalId }))
    }, [dispatch, externalId, projectInviteId, isSagaReady]),
  )
  useFocusEffect(
    useCallback(() => {
      if (isSagaReady && isAuthorized) addOSTrigger('screen', screenNames.BoardScreen ?? '')
    }, [isAuthorized, isSagaReady]),
  )
  useRefetchSavedListings(isAuthorized && isSagaReady)
  useFocusEffect(
    useCallback(() => {
      if (!isInvited) return
      openGenericSheet(<JoinBoardBottomSheet externalId={externalId} />)
      return () => closeGenericSheet()
    }, [isInvited, externalId]),
  )
  // Opens once per failed attempt to duplicate the board, not on each focus.
  useRunWhileFocused(() => {
    if (isDuplicated) openGenericSheet(<DuplicatedBoardBottomSheet originalId={externalId} />)
  }, [isDuplicated])
}
