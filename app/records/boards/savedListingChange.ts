import { createAction } from '@reduxjs/toolkit'
import type { FavBoardAttachment } from './boardAttachments'

/** The outcome for one board when a listing was saved on, or removed from, several. */
export type SavedListingChange = FavBoardAttachment & {
  removed?: boolean
  /** The time of the user's press, in milliseconds. */
  removedAt?: number
}

export const submitListingInBoardsSuccess = createAction<SavedListingChange[] | undefined>(
  'allBoards/submitListingInBoardsSuccess',
)

/**
 * Sends the pending removals of the board with this id now, without waiting for the end of "Undo": others are about
 * to see the board.
 */
export const flushRemovals = createAction<string | null>('allBoards/flushRemovals')
