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
import { useHearts } from 'app/records/boards/useHearts'
import { selectIsAuthorized, selectIsSagaReady } from 'app/screens/Auth/authSelectors'
import { JoinBoardBottomSheet } from 'app/screens/Boards/sharing/JoinBoardBottomSheet'
import { boardsAccessLevel, useBoardState } from 'app/screens/Boards/useBoardState'
import { addOSTrigger } from 'app/session/push'
import { useAppSelector } from 'app/session/useAppSelector'
import { DuplicatedBoardBottomSheet } from './DuplicatedBoardBottomSheet'

/** Whenever the board's screen is shown: loads the board and the hearts on it, and offers a place. */
export function useBoardFocus(externalId: string, projectInviteId?: string | null) {
  const dispatch = useDispatch()
  const isAuthorized = useAppSelector(selectIsAuthorized)
  // A link can open the screen before anything answers its requests.
  const isSagaReady = useAppSelector(selectIsSagaReady)
  const isDuplicated = useAppSelector((state) => selectIsBoardDuplicated(state, externalId))
  const { accessLevel } = useBoardState(externalId)
  const isInvited =
    accessLevel === boardsAccessLevel.limitedAuthorizedInvite ||
    accessLevel === boardsAccessLevel.limitedUnauthorizedInvite

  useOnScreenFocus(
    useCallback(() => {
      if (!isSagaReady) return
      // The load checks the invitation.
      if (projectInviteId) dispatch(changeProjectInviteId(projectInviteId))
      dispatch(getBoardRequest({ externalId }))
    }, [dispatch, externalId, projectInviteId, isSagaReady]),
  )
  useFocusEffect(
    useCallback(() => {
      if (isSagaReady && isAuthorized) addOSTrigger('screen', screenNames.BoardScreen ?? '')
    }, [isAuthorized, isSagaReady]),
  )
  useHearts(isAuthorized && isSagaReady)
  useFocusEffect(
    useCallback(() => {
      if (!isInvited) return
      openGenericSheet(<JoinBoardBottomSheet externalId={externalId} />)
      return () => closeGenericSheet()
    }, [isInvited, externalId]),
  )
  // Once for each refusal, not again whenever the user comes back to the board.
  useRunWhileFocused(() => {
    if (isDuplicated) openGenericSheet(<DuplicatedBoardBottomSheet originalId={externalId} />)
  }, [isDuplicated])
}
