import { createAction } from '@reduxjs/toolkit'

export const resetAllBoards = createAction('allBoards/resetAllBoards')
export const resetBoardForm = createAction('boardForm/resetBoardForm')
export const resetBoard = createAction('board/resetBoard')
export const resetBoardReactions = createAction('reactions/resetBoardReactions')
export const resetListingComments = createAction('listingComments/resetListingComments')
export const resetInvite = createAction('invite/resetInvite')
export const resetFees = createAction('fees/resetFees')
export const getMessageThreadsIdle = createAction('messages/getMessageThreadsIdle')
export const getListingBoardsRequest = createAction('allBoards/getListingBoardsRequest')
