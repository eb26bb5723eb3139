import { useDispatch } from 'react-redux'
import { openGenericSheet } from 'app/components/sheets/genericSheet'
import { Navigate } from 'app/navigation/navigationService'
import { resetJustCreatedBoard } from 'app/records/boards/allBoardsSlice'
import { JoinBoardBottomSheet } from 'app/screens/Boards/sharing/JoinBoardBottomSheet'
import { boardsAccessLevel, useBoardState } from 'app/screens/Boards/useBoardState'
import { shareBoard } from 'app/services/links/shareLinks'

/** Members choose how to share, signed-in users with an invitation join first, everybody else shares the link. */
export function useShareBoard(externalId: string) {
  const dispatch = useDispatch()
  const { board, accessLevel } = useBoardState(externalId)
  return async () => {
    if (accessLevel === boardsAccessLevel.full) {
      // A new board whose form was closed before the response is still in the store, and would be shared instead.
      dispatch(resetJustCreatedBoard())
      Navigate('ShareBoardScreen', { externalId })
    } else if (accessLevel === boardsAccessLevel.limitedAuthorizedInvite) {
      openGenericSheet(<JoinBoardBottomSheet externalId={externalId} />)
    } else await shareBoard(board)
  }
}
