import { createAction } from '@reduxjs/toolkit'
import type { FormKey } from 'app/services/forms/formTitles'
import type { FavBoardAttachment } from './boardAttachments'
import type { BoardRecord, BoardValues } from './boardRecord'
import type { OfBoard } from './ofBoard'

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

export const submitEditBoardRequest = createAction<OfBoard & { changes: BoardValues }>(
  'boardForm/submitEditBoardRequest',
)

export const submitEditBoardSuccess = createAction<OfBoard & BoardRecord>(
  'boardForm/submitEditBoardSuccess',
)
