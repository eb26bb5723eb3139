/*
 * Deletes and duplicates boards. Both workers find the board by its external id, send the request
 * with its server id and finish with a success or a failure action. The last argument of each
 * turns an error message into that failure action. Duplicating has two extra rules: pending
 * removals are sent first, and a board that already has a copy is reported together with the id of
 * that copy.
 */
import { call, put, select } from 'typed-redux-saga'
import { TrackBoardCreated, TrackDuplicatedBoard } from 'app/analytics/boardEvents'
import { reportFailure } from 'app/analytics/reportFailure'
import { getListingBoardsRequest } from 'app/records/boards/allBoardsSlice'
import {
  deleteBoardFailure,
  deleteBoardSuccess,
  duplicateBoardFailure,
  duplicateBoardSuccess,
  type deleteBoardRequest,
  type duplicateBoardRequest,
} from 'app/records/boards/boardSlice'
import {
  selectBoard,
  selectAttachedListings,
  selectBoardsOrigin,
} from 'app/records/boards/boardsSelectors'
import { worker } from 'app/services/state/worker'
import { selectUserEmail } from 'app/session/profileSelectors'
import * as requests from './boardChangeRequests'
import { BoardsSectionSubject$ } from './BoardsSectionSubject'
import { showDeletedBoardSuccessToast, showDuplicatedBoardSuccessToast } from './boardToasts'
import { requestOnBoard } from './requestOnBoard'
import { flushBoardRemovals } from './savingWorkers'

export const deleteBoardWorker = worker(
  'deleteBoardWorker',
  function* ({ payload: { externalId } }: ReturnType<typeof deleteBoardRequest>) {
    const board = yield* select(selectBoard, externalId)
    // Without a server id there is nothing to request, but the action is still answered with a
    // failure, whose message is empty.
    if (!board?.id) {
      yield* put(deleteBoardFailure({ externalId, message: '' }))
      return
    }
    yield* call(requests.deleteBoardRequest, board.id)
    yield* put(deleteBoardSuccess({ externalId, id: board.id }))
    BoardsSectionSubject$.next()
    // The name comes from the record read before the request, so it is at hand even after the
    // success action.
    showDeletedBoardSuccessToast(board.name)
  },
  (message, { payload: { externalId } }) => deleteBoardFailure({ externalId, message }),
)

export const duplicateBoardWorker = worker(
  'duplicateBoardWorker',
  function* ({ payload: { externalId } }: ReturnType<typeof duplicateBoardRequest>) {
    const board = yield* select(selectBoard, externalId)
    if (!board?.id) {
      yield* put(duplicateBoardFailure({ externalId, message: '' }))
      return
    }
    const { id } = board
    // The listings, origin and email are read before the requests, so the tracked events describe
    // the state in which the user asked for the copy.
    const listings = yield* select(selectAttachedListings, externalId)
    const origin = yield* select(selectBoardsOrigin)
    const email = yield* select(selectUserEmail)
    // The server makes the copy, so listings the user has just removed would still be in it if
    // their removal were sent later. An error here bypasses the catch below.
    yield* call(flushBoardRemovals, id)
    try {
      const copy = yield* requestOnBoard(externalId, () => requests.duplicateBoardRequest(id))
      yield* put(duplicateBoardSuccess({ externalId, copy }))
      yield* put(getListingBoardsRequest())
      TrackDuplicatedBoard(listings.length, copy)
      TrackBoardCreated({ board: copy, origin, email })
      showDuplicatedBoardSuccessToast(copy.name, copy.externalId ?? '')
    } catch (error) {
      // Read again, because the board may have left the state during the request.
      const isShown = Boolean(yield* select(selectBoard, externalId))
      // Other errors, and those of a board that is gone, are rethrown and become the plain failure
      // at the end.
      if (!(error instanceof requests.AlreadyDuplicated) || !isShown) throw error
      // This branch doesn't rethrow, so the error is reported here explicitly.
      reportFailure('duplicateBoardWorker', error)
      // The board's screen then offers to open the existing copy.
      yield* put(
        duplicateBoardFailure({
          externalId,
          message: error.message,
          isDuplicated: true,
          alreadyDuplicatedExternalId: error.externalId,
        }),
      )
    }
  },
  (message, { payload: { externalId } }) => duplicateBoardFailure({ externalId, message }),
)
