import { combineReducers } from '@reduxjs/toolkit'
import type { Watchers } from 'app/store/watchers'
import { allBoardsReducer } from './allBoardsSlice'
import { boardFormReducer } from './boardFormSlice'
import { boardReducer } from './boardSlice'
import { inviteReducer } from './inviteSlice'
import { joinBoardReducer } from './joinBoardSlice'
import { listingCommentsReducer } from './listingCommentsSlice'
import { reactionsReducer } from './reactionsSlice'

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

export const boardsWatchers: Watchers = []
