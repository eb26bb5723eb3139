import { useDispatch } from 'react-redux'
import { openGenericSheet } from 'app/components/sheets/genericSheet'
import { Navigate } from 'app/navigation/navigationService'
import { resetJustCreatedBoard } from 'app/records/boards/allBoardsSlice'
import { JoinBoardBottomSheet } from 'app/screens/Boards/sharing/JoinBoardBottomSheet'
import { boardsAccessLevel, useBoardState } from 'app/screens/Boards/useBoardState'
import { shareBoard } from 'app/services/links/shareLinks'

/** Members invite to the board, who is invited joins it first, and all others pass its link on. */
export function useShareBoard(externalId: string) {
  const dispatch = useDispatch()
  const { board, accessLevel } = useBoardState(externalId)
  return async () => {
    if (accessLevel === boardsAccessLevel.full) {
      // A board whose form was left before it was made still waits to be shared.
      dispatch(resetJustCreatedBoard())
      Navigate('ShareBoardScreen', { externalId })
    } else if (accessLevel === boardsAccessLevel.limitedAuthorizedInvite) {
      openGenericSheet(<JoinBoardBottomSheet externalId={externalId} />)
    } else await shareBoard(board)
  }
}
