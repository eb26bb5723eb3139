import { combineReducers } from '@reduxjs/toolkit'
import { takeEvery, takeLatest } from 'redux-saga/effects'
import type { Watchers } from 'app/session/watchers'
import {
  allBoardsReducer,
  changeListing,
  getAllBoardsRequest,
  getFirstBoardRequest,
  getListingBoardsRequest,
  submitListingInBoardsRequest,
  undoChanges,
} from './allBoardsSlice'
import {
  boardFormReducer,
  prefillBoardForm,
  submitCreateBoardRequest,
  submitEditBoardRequest,
} from './boardFormSlice'
import { createBoardWorker, editBoardWorker, prefillBoardFormWorker } from './boardFormWorkers'
import { boardReducer, deleteBoardRequest, getBoardRequest } from './boardSlice'
import {
  getBoardWorker,
  getFirstBoardWorker,
  getSelectedBoardsWorker,
  getUserBoardsWorker,
} from './boardsWorkers'
import { deleteBoardWorker } from './deleteBoardWorker'
import { inviteReducer } from './inviteSlice'
import { joinBoardReducer } from './joinBoardSlice'
import { listingCommentsReducer } from './listingCommentsSlice'
import { reactionsReducer } from './reactionsSlice'
import { changeListingWorker, undoWorker, updateListingInBoardsWorker } from './savingWorkers'

export const boardsReducers = {
  boards: combineReducers({
    board: boardReducer,
    allBoards: allBoardsReducer,
    boardForm: boardFormReducer,
    reactions: reactionsReducer,
    listingComments: listingCommentsReducer,
    joinBoard: joinBoardReducer,
    invite: inviteReducer,
  }),
}

export const boardsWatchers: Watchers = [
  takeLatest(getAllBoardsRequest, getUserBoardsWorker),
  takeLatest(getFirstBoardRequest, getFirstBoardWorker),
  takeLatest(getListingBoardsRequest, getSelectedBoardsWorker),
  // Each change is the user's will, and each answer counts.
  takeEvery(submitListingInBoardsRequest, updateListingInBoardsWorker),
  takeEvery(undoChanges, undoWorker),
  takeLatest(submitCreateBoardRequest, createBoardWorker),
  takeLatest(submitEditBoardRequest, editBoardWorker),
  takeLatest(prefillBoardForm, prefillBoardFormWorker),
  takeLatest(deleteBoardRequest, deleteBoardWorker),
  takeLatest(getBoardRequest, getBoardWorker),
  takeLatest(changeListing, changeListingWorker),
]
