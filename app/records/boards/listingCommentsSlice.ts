import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { begin, fail } from 'app/services/state/requestReducers'
import type { AttachedListingRecord, CommentAttachmentModel } from './boardAttachments'

const initialState = {
  isLoading: false,
  message: '',
  /** The text being written, exactly as typed. */
  comment: '',
  isValid: false,
  activeAttachment: undefined as AttachedListingRecord | undefined,
}

type NewComment = {
  externalId: string
  comment: CommentAttachmentModel
  activeAttachmentId: string
}

export const listingCommentsSlice = createSlice({
  name: 'listingComments',
  initialState,
  reducers: {
    changeComment(state, { payload }: PayloadAction<string>) {
      state.comment = payload
      state.isValid = payload.trim() !== ''
    },
    /** Sends the comment to the board of that external id. */
    submitCommentListingRequest: begin<string>(),
    submitCommentListingFailure: fail,
    submitCommentListingSuccess(state, { payload }: PayloadAction<NewComment>) {
      // The sheet may have been closed, and another listing be written about by now.
      const { activeAttachment } = state
      if (activeAttachment && activeAttachment.id !== payload.activeAttachmentId) return
      state.isLoading = false
      state.message = ''
      state.comment = ''
      state.isValid = false
    },
    setActiveAttachment(state, { payload }: PayloadAction<AttachedListingRecord>) {
      state.activeAttachment = payload
    },
    resetListingComments: () => initialState,
  },
})

export const {
  changeComment,
  submitCommentListingRequest,
  submitCommentListingFailure,
  submitCommentListingSuccess,
  setActiveAttachment,
  resetListingComments,
} = listingCommentsSlice.actions

export const listingCommentsReducer = listingCommentsSlice.reducer
