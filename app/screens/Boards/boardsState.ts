/*
 * Connects the board actions to the sagas that carry them out. A screen dispatches a request, the
 * matching watcher starts a worker with that action, and the worker reports back by dispatching
 * further actions. The choice of watcher decides what happens when the same action comes again
 * while a worker is still running.
 */
import { takeEvery, takeLatest } from 'redux-saga/effects'
import {
  changeListing,
  getAllBoardsRequest,
  getFirstBoardRequest,
  getListingBoardsRequest,
  submitListingInBoardsRequest,
  undoChanges,
} from 'app/records/boards/allBoardsSlice'
import {
  submitCreateBoardRequest,
  submitEditBoardRequest,
} from 'app/records/boards/boardFormActions'
import type { BoardPayload } from 'app/records/boards/boardPayload'
import {
  deleteBoardRequest,
  duplicateBoardRequest,
  getBoardRequest,
} from 'app/records/boards/boardSlice'
import { submitJoinBoardRequest } from 'app/records/boards/joinBoardSlice'
import { submitCommentListingRequest } from 'app/records/boards/listingCommentsSlice'
import {
  submitDislikeListingRequest,
  submitLikeListingRequest,
  submitRemoveReactionRequest,
} from 'app/records/boards/reactionsSlice'
import { takeLatestById } from 'app/services/state/takeLatestById'
import type { Watchers } from 'app/session/watchers'
import { createBoardWorker, editBoardWorker } from './boardFormWorkers'
import { deleteBoardWorker, duplicateBoardWorker } from './boardMenuWorkers'
import {
  getBoardWorker,
  getFirstBoardWorker,
  getSelectedBoardsWorker,
  getUserBoardsWorker,
} from './boardsWorkers'
import { inviteByEmailWorker, joinBoardWorker } from './collaboratorWorkers'
import { commentListingWorker } from './commentListingWorker'
import { dislikeListingWorker, likeListingWorker, removeReactionWorker } from './reactionWorkers'
import { changeListingWorker, undoWorker, updateListingInBoardsWorker } from './savingWorkers'
import { submitInviteRequest } from './submitInviteRequest'

/**
 * Tells requests on different boards apart by the external id, which is known from the request
 * itself, even before the board has loaded.
 */
const getBoard = ({ payload }: { payload: BoardPayload }) => payload.externalId

/**
 * With `takeLatest`, a repeated action cancels the running worker, which suits loading, where only
 * the newest answer is of interest. The watchers by id take `getBoard` as their key, so that
 * requests for different boards are kept apart. Votes, comments and invitations use `takeEvery`:
 * cancelling such a worker wouldn't recall a request that was already sent, but its outcome would
 * never reach the state.
 */
export const boardsWatchers: Watchers = [
  takeLatest(getAllBoardsRequest, getUserBoardsWorker),
  takeLatest(getFirstBoardRequest, getFirstBoardWorker),
  takeLatest(getListingBoardsRequest, getSelectedBoardsWorker),
  // `takeEvery`: a new change must not cancel an earlier one.
  takeEvery(submitListingInBoardsRequest, updateListingInBoardsWorker),
  takeEvery(undoChanges, undoWorker),
  takeEvery(submitCreateBoardRequest, createBoardWorker),
  takeEvery(submitEditBoardRequest, editBoardWorker),
  takeLatestById(deleteBoardRequest, getBoard, deleteBoardWorker),
  takeLatestById(duplicateBoardRequest, getBoard, duplicateBoardWorker),
  takeLatestById(getBoardRequest, getBoard, getBoardWorker),
  takeEvery(submitLikeListingRequest, likeListingWorker),
  takeEvery(submitDislikeListingRequest, dislikeListingWorker),
  takeEvery(submitRemoveReactionRequest, removeReactionWorker),
  takeEvery(submitCommentListingRequest, commentListingWorker),
  takeEvery(submitJoinBoardRequest, joinBoardWorker),
  takeEvery(submitInviteRequest, inviteByEmailWorker),
  takeLatest(changeListing, changeListingWorker),
]
