/*
 * Combines the five board reducers into one, so that an action passed to it reaches each of them
 * and each updates only its own key of the state.
 */
import { combineReducers } from '@reduxjs/toolkit'
import { allBoardsReducer } from 'app/records/boards/allBoardsSlice'
import { boardReducer } from 'app/records/boards/boardSlice'
import { joinBoardReducer } from 'app/records/boards/joinBoardSlice'
import { listingCommentsReducer } from 'app/records/boards/listingCommentsSlice'
import { reactionsReducer } from 'app/records/boards/reactionsSlice'

export const boardsReducer = combineReducers({
  board: boardReducer,
  allBoards: allBoardsReducer,
  reactions: reactionsReducer,
  listingComments: listingCommentsReducer,
  joinBoard: joinBoardReducer,
})
