import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { CommentAttachmentModel } from './boardAttachments'
import type { OfBoard } from './ofBoard'

/** A listing on a board, by the id with which it is attached there. */
type OfListing = { attachmentId: string }

const emptyComment = {
  isLoading: false,
  message: '',
  /** The text being written, exactly as typed. */
  comment: '',
  isValid: false,
}

const initialState = {
  /** The listing whose comments are open on a board, by the external id of the board. */
  activeAttachmentIds: {} as Partial<Record<string, string>>,
  /** What is being written, by the listing. */
  drafts: {} as Partial<Record<string, typeof emptyComment>>,
}

type State = typeof initialState

const change = (
  { drafts }: State,
  { attachmentId }: OfListing,
  changes: Partial<typeof emptyComment>,
) => {
  drafts[attachmentId] = { ...(drafts[attachmentId] ?? emptyComment), ...changes }
}

const write = (state: State, { attachmentId, comment }: OfListing & { comment: string }) =>
  change(state, { attachmentId }, { comment, isValid: comment.trim() !== '' })

type NewComment = OfBoard & {
  comment: CommentAttachmentModel
  activeAttachmentId: string
  /** The text as it was typed. */
  text: string
}

export const listingCommentsSlice = createSlice({
  name: 'listingComments',
  initialState,
  reducers: {
    changeComment(state, { payload }: PayloadAction<OfListing & { comment: string }>) {
      write(state, payload)
    },
    submitCommentListingRequest(state, { payload }: PayloadAction<OfBoard & OfListing>) {
      change(state, payload, { isLoading: true, message: '' })
    },
    submitCommentListingFailure(
      state,
      { payload }: PayloadAction<OfListing & { message: string }>,
    ) {
      change(state, payload, { isLoading: false, message: payload.message })
    },
    submitCommentListingSuccess(state, { payload }: PayloadAction<NewComment>) {
      const { activeAttachmentId: attachmentId, text } = payload
      const typed = state.drafts[attachmentId]?.comment ?? ''
      change(state, { attachmentId }, { isLoading: false, message: '' })
      // What was added since then is the next comment.
      write(state, {
        attachmentId,
        comment: typed.startsWith(text) ? typed.slice(text.length).trimStart() : typed,
      })
    },
    setActiveAttachment(state, { payload }: PayloadAction<OfBoard & OfListing>) {
      state.activeAttachmentIds[payload.externalId] = payload.attachmentId
    },
    /** The comments of that board are closed. One that is being sent may come back. */
    resetListingComments(state, { payload: externalId }: PayloadAction<string>) {
      const attachmentId = state.activeAttachmentIds[externalId] ?? ''
      delete state.activeAttachmentIds[externalId]
      if (!state.drafts[attachmentId]?.isLoading) delete state.drafts[attachmentId]
    },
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

/** What stands in the field of a listing about which nobody is writing. */
export const noComment = emptyComment
