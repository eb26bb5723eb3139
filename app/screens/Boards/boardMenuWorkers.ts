import { call, put, select } from 'typed-redux-saga'
import { TrackBoardCreated, TrackDuplicatedBoard } from 'app/analytics/boardEvents'
import { worker } from 'app/services/state/worker'
import { selectUserEmail } from 'app/session/profileSelectors'
import { getListingBoardsRequest } from 'app/records/boards/allBoardsSlice'
import { AlreadyDuplicated, deleteBoardRequest, duplicateBoardRequest } from './boardChangeRequests'
import {
  deleteBoardFailure,
  deleteBoardSuccess,
  duplicateBoardFailure,
  duplicateBoardSuccess,
} from 'app/records/boards/boardSlice'
import {
  selectActiveBoard,
  selectAttachedListings,
  selectBoardsOrigin,
} from 'app/records/boards/boardsSelectors'
import { showDeletedBoardSuccessToast, showDuplicatedBoardSuccessToast } from './boardToasts'
import { failAloud } from './failAloud'

export const deleteBoardWorker = worker(
  'deleteBoardWorker',
  function* () {
    const board = yield* select(selectActiveBoard)
    if (!board?.id) {
      yield* put(deleteBoardFailure(''))
      return
    }
    yield* call(deleteBoardRequest, board.id)
    yield* put(deleteBoardSuccess(board.id))
    showDeletedBoardSuccessToast(board.name)
  },
  failAloud(deleteBoardFailure),
)

export const duplicateBoardWorker = worker(
  'duplicateBoardWorker',
  function* () {
    const board = yield* select(selectActiveBoard)
    if (!board?.id) {
      yield* put(duplicateBoardFailure({ message: '' }))
      return
    }
    const listings = yield* select(selectAttachedListings)
    const origin = yield* select(selectBoardsOrigin)
    const email = yield* select(selectUserEmail)
    try {
      const copy = yield* call(duplicateBoardRequest, board.id)
      yield* put(duplicateBoardSuccess(copy))
      yield* put(getListingBoardsRequest())
      TrackDuplicatedBoard(listings.length, copy)
      TrackBoardCreated({ board: copy, origin, email })
      showDuplicatedBoardSuccessToast(copy.name, copy.externalId ?? '')
    } catch (error) {
      const isStillOpen = board.id === (yield* select(selectActiveBoard))?.id
      if (!(error instanceof AlreadyDuplicated) || !isStillOpen) throw error
      // The board's screen offers the copy that there is.
      const { message, externalId } = error
      yield* put(
        duplicateBoardFailure({
          message,
          isDuplicated: true,
          alreadyDuplicatedExternalId: externalId,
        }),
      )
    }
  },
  failAloud((message) => duplicateBoardFailure({ message })),
)
