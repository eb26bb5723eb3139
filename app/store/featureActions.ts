import { createAction } from '@reduxjs/toolkit'
import type { RootState } from './rootState'

export const resetAllBoards = createAction('allBoards/resetAllBoards')
export const resetBoardForm = createAction('boardForm/resetBoardForm')
export const resetBoard = createAction('board/resetBoard')
export const resetBoardReactions = createAction('reactions/resetBoardReactions')
export const resetListingComments = createAction('listingComments/resetListingComments')
export const resetInvite = createAction('invite/resetInvite')
export const resetFees = createAction('fees/resetFees')
export const getMessageThreadsIdle = createAction('messages/getMessageThreadsIdle')
export const getListingBoardsRequest = createAction('allBoards/getListingBoardsRequest')
export const getNuxStatusSuccess = createAction<{ id: string; type: string }>(
  'nux/getNuxStatusSuccess',
)
export const getSearchIdle = createAction('search/getSearchIdle')
export const postFiltersRequest = createAction<{
  location?: string
  home?: string
  mapViewport?: null
}>('search/postFiltersRequest')
export const selectFilterLocation = (state: RootState) =>
  (state.search as { filter?: { location?: string } }).filter?.location
