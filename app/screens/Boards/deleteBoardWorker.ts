/*
 * Deletes the board that is active when the worker starts, then shows the toast and puts the
 * success action. Without an active board it puts the failure and sends no request.
 */
import { call, put, select } from 'typed-redux-saga'
import { worker } from 'app/services/state/worker'
import { deleteBoardRequest } from './boardChangeRequests'
import { deleteBoardFailure, deleteBoardSuccess } from './boardSlice'
import { selectActiveBoard } from './boardsSelectors'
import { showDeletedBoardSuccessToast } from './boardToasts'

export const deleteBoardWorker = worker(
  'deleteBoardWorker',
  function* () {
    // Read once, before the request, so the toast and the success action concern the requested
    // board even if the active one changes meanwhile.
    const board = yield* select(selectActiveBoard)
    if (!board?.id) {
      yield* put(deleteBoardFailure(''))
      return
    }
    yield* call(deleteBoardRequest, board.id)
    showDeletedBoardSuccessToast(board.name)
    yield* put(deleteBoardSuccess(board.id))
  },
  deleteBoardFailure,
)
