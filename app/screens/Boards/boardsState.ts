import { combineReducers } from '@reduxjs/toolkit'
import { takeLatest } from 'redux-saga/effects'
import type { Watchers } from 'app/store/watchers'
import {
  allBoardsReducer,
  changeListing,
  getAllBoardsRequest,
  getFirstBoardRequest,
  getListingBoardsRequest,
  submitListingInBoardsRequest,
} from './allBoardsSlice'
import { boardFormReducer } from './boardFormSlice'
import { boardReducer } from './boardSlice'
import { getFirstBoardWorker, getSelectedBoardsWorker, getUserBoardsWorker } from './boardsWorkers'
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
  takeLatest(changeListing, changeListingWorker),
]
