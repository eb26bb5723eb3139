import { createAction } from '@reduxjs/toolkit'
import type { FavBoardAttachment } from './boardAttachments'

/** What became of one item when a listing was saved in, or taken off, several boards. */
export type SavedListingChange = FavBoardAttachment & { removed?: boolean }

export const submitListingInBoardsSuccess = createAction<SavedListingChange[] | undefined>(
  'allBoards/submitListingInBoardsSuccess',
)

/** Others are about to see that board, by its id: what was taken off it goes now, though it could still be undone. */
export const flushRemovals = createAction<string | null>('allBoards/sendTakenOff')
