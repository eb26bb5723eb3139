import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { startWorker } from 'app/services/state/requestReducers'
import type { CommentAttachmentModel } from './boardAttachments'
import type { BoardPayload } from './boardPayload'

/** A listing on a board, by the id of its attachment. */
type AttachmentPayload = BoardPayload & { attachmentId: string }

const initialState = {
  /** The listing whose comments are open on a board, by the external id of the board. */
  activeAttachmentIds: {} as Partial<Record<string, string>>,
}

const listingCommentsSlice = createSlice({
  name: 'listingComments',
  initialState,
  reducers: {
    submitCommentListingRequest: startWorker<AttachmentPayload & { text: string }>(),
    /** `boardSlice` adds the comment to the listing. */
    submitCommentListingSuccess(
      _state,
      _action: PayloadAction<AttachmentPayload & { comment: CommentAttachmentModel }>,
    ) {},
    setActiveAttachment(state, { payload }: PayloadAction<AttachmentPayload>) {
      state.activeAttachmentIds[payload.externalId] = payload.attachmentId
    },
    /** The comments of that board are closed. */
    resetListingComments(state, { payload: externalId }: PayloadAction<string>) {
      delete state.activeAttachmentIds[externalId]
    },
  },
})

export const {
  submitCommentListingRequest,
  submitCommentListingSuccess,
  setActiveAttachment,
  resetListingComments,
} = listingCommentsSlice.actions

export const listingCommentsReducer = listingCommentsSlice.reducer
