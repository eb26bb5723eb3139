import { combineReducers } from '@reduxjs/toolkit'
import { takeLatest } from 'redux-saga/effects'
import type { Watchers } from 'app/session/watchers'
import {
  allBoardsReducer,
  changeListing,
  getAllBoardsRequest,
  getFirstBoardRequest,
  getListingBoardsRequest,
  submitListingInBoardsRequest,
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
import { changeListingWorker, updateListingInBoardsWorker } from './savingWorkers'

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
  takeLatest(submitListingInBoardsRequest, updateListingInBoardsWorker),
  takeLatest(submitCreateBoardRequest, createBoardWorker),
  takeLatest(submitEditBoardRequest, editBoardWorker),
  takeLatest(prefillBoardForm, prefillBoardFormWorker),
  takeLatest(deleteBoardRequest, deleteBoardWorker),
  takeLatest(getBoardRequest, getBoardWorker),
  takeLatest(changeListing, changeListingWorker),
]
