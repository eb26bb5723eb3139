/*
 * Declares the actions that carry a board form's submission and its result. Their type strings
 * equal the ones `createSlice` derives in `boardFormSlice`, so its reducers match these actions
 * too, and renaming the slice or a reducer there would silently break that match.
 */
import { createAction } from '@reduxjs/toolkit'
import type { FormKey } from 'app/services/forms/formTitles'
import type { FavBoardAttachment } from './boardAttachments'
import type { BoardPayload } from './boardPayload'
import type { BoardRecord, BoardValues } from './boardRecord'

/** Creates a board that contains the listing. */
export const submitCreateBoardRequest = createAction<{
  key: FormKey
  listingId: string
  values: BoardValues
}>('boardForm/submitCreateBoardRequest')

export const submitCreateBoardSuccess = createAction<{
  board: BoardRecord
  favBoardAttachment: FavBoardAttachment
}>('boardForm/submitCreateBoardSuccess')

export const submitEditBoardRequest = createAction<BoardPayload & { changes: BoardValues }>(
  'boardForm/submitEditBoardRequest',
)

/**
 * Carries the whole record, because `boardSlice` stores this payload as its board.
 */
export const submitEditBoardSuccess = createAction<BoardPayload & BoardRecord>(
  'boardForm/submitEditBoardSuccess',
)
