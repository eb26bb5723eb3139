import { createAction } from '@reduxjs/toolkit'
import type { FavBoardAttachment } from './boardAttachments'

/** What became of one item when a listing was saved in, or taken off, several boards. */
export type SavedListingChange = FavBoardAttachment & { removed?: boolean }

export const submitListingInBoardsSuccess = createAction<SavedListingChange[] | undefined>(
  'allBoards/submitListingInBoardsSuccess',
)
