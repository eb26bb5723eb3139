import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { keptWhileShown } from 'app/services/state/keptById'
import type { AttachedListingRecord, BoardCollaborator } from './boardAttachments'
import { submitEditBoardSuccess } from './boardFormActions'
import type { BoardRecord } from './boardRecord'
import { submitCommentListingSuccess } from './listingCommentsSlice'
import type { OfBoard } from './ofBoard'
import {
  submitDislikeListingFailure,
  submitDislikeListingRequest,
  submitDislikeListingSuccess,
  submitLikeListingFailure,
  submitLikeListingRequest,
  submitLikeListingSuccess,
  submitRemoveReactionFailure,
  submitRemoveReactionRequest,
  submitRemoveReactionSuccess,
} from './reactionsSlice'
import { submitListingInBoardsSuccess } from './savedListingChange'

const initialState = {
  /** True from the start, so that the screen shows its loader until the first load ends. */
  isLoading: true,
  message: '',
  success: false,
  isLoadFailed: false,
  /** There is no such board any more. */
  isGone: false,
  board: null as BoardRecord | null,
  isDuplicated: false,
  duplicatedBoardExternalId: null as string | null,
  collaborators: [] as BoardCollaborator[],
  attachedListings: [] as AttachedListingRecord[],
}

type State = typeof initialState
type Failure = OfBoard & { message: string }
type Refusal = Failure & {
  /** The server makes one copy of a board for each user, and names the one that there is. */
  isDuplicated?: boolean
  alreadyDuplicatedExternalId?: string | null
}

/** The members of an attached listing that belong to one kind of reaction. */
const like = { list: 'likes', byMe: 'likedByMe', count: 'likesCount' } as const
const dislike = { list: 'dislikes', byMe: 'dislikedByMe', count: 'dislikesCount' } as const
type Kind = typeof like | typeof dislike

const findRecord = (state: State, attachmentId: string) =>
  state.attachedListings.find(({ id }) => id === attachmentId)

const hasReacted = (record: AttachedListingRecord, { list }: Kind, ssoId: string) =>
  record[list].some(({ createdBySsoId }) => createdBySsoId === ssoId)

type Target = PayloadAction<{ attachmentId: string; ssoId: string }>

/** Shows the reaction before the server has answered, and takes back the opposite one. */
const show =
  (kind: Kind, opposite: Kind) =>
  (state: State, { payload: { attachmentId, ssoId } }: Target) => {
    const record = findRecord(state, attachmentId)
    if (!record) return
    if (!hasReacted(record, kind, ssoId)) {
      record[kind.byMe] = true
      record[kind.count]++
    }
    if (record[opposite.count] > 0 && hasReacted(record, opposite, ssoId)) {
      record[opposite.byMe] = false
      record[opposite.count]--
    }
  }

const takeBack =
  (kind: Kind, opposite: Kind) =>
  (state: State, { payload: { attachmentId, ssoId } }: Target) => {
    const record = findRecord(state, attachmentId)
    if (!record) return
    record[kind.byMe] = false
    if (record[kind.count] > 0) record[kind.count]--
    if (hasReacted(record, opposite, ssoId)) {
      record[opposite.byMe] = true
      record[opposite.count]++
    }
  }

function confirm(
  state: State,
  { attachmentId, ssoId }: Target['payload'],
  kind: Kind,
  opposite: Kind,
  reaction: AttachedListingRecord['likes'][number],
) {
  const record = findRecord(state, attachmentId)
  if (!record) return
  if (!record[kind.byMe]) {
    // The board was read anew before the server had the reaction.
    record[kind.byMe] = true
    record[kind.count]++
  }
  record[kind.list].push(reaction)
  record[opposite.list] = record[opposite.list].filter((item) => item.createdBySsoId !== ssoId)
}

type Removal = { attachmentId: string; type: 'like' | 'dislike' }
const kindOf = (type: Removal['type']) => (type === 'like' ? like : dislike)

const countRemoval =
  (change: 1 | -1) =>
  (state: State, { payload: { attachmentId, type } }: PayloadAction<Removal>) => {
    const record = findRecord(state, attachmentId)
    if (!record) return
    record[kindOf(type).byMe] = change > 0
    record[kindOf(type).count] += change
  }

/** One board with its listings. */
export const boardSlice = createSlice({
  name: 'board',
  initialState,
  reducers: {
    getBoardRequest(state, _action: PayloadAction<OfBoard>) {
      state.isLoading = true
      state.message = ''
      state.isDuplicated = false
    },
    getBoardFailure(state, { payload }: PayloadAction<Failure & { isGone?: boolean }>) {
      const { message, isGone = false } = payload
      if (isGone) return { ...initialState, isLoading: false, isGone }
      state.isLoading = false
      state.message = message
      state.isLoadFailed = true
    },
    getBoardSuccess(
      state,
      { payload }: PayloadAction<OfBoard & { attachedListings: AttachedListingRecord[] }>,
    ) {
      state.isLoading = false
      state.isLoadFailed = false
      state.isGone = false
      state.message = ''
      state.attachedListings = payload.attachedListings
    },
    deleteBoardRequest(state, _action: PayloadAction<OfBoard>) {
      state.isLoading = true
      state.success = false
      state.message = ''
    },
    deleteBoardFailure(state, { payload }: PayloadAction<Failure>) {
      state.isLoading = false
      state.success = false
      state.message = payload.message
    },
    deleteBoardSuccess(state, _action: PayloadAction<OfBoard & { id: string }>) {
      state.isLoading = false
      state.success = true
      state.message = ''
    },
    duplicateBoardRequest(state, _action: PayloadAction<OfBoard>) {
      state.isLoading = true
      state.message = ''
      state.isDuplicated = false
      state.duplicatedBoardExternalId = null
    },
    duplicateBoardFailure(state, { payload }: PayloadAction<Refusal>) {
      state.isLoading = false
      state.message = payload.message
      state.isDuplicated = Boolean(payload.isDuplicated)
      state.duplicatedBoardExternalId =
        payload.alreadyDuplicatedExternalId || state.duplicatedBoardExternalId
    },
    duplicateBoardSuccess(state, _action: PayloadAction<OfBoard & { copy: BoardRecord }>) {
      state.isLoading = false
      state.message = ''
      state.duplicatedBoardExternalId = null
    },
    changeBoard(state, { payload }: PayloadAction<OfBoard & { board: BoardRecord }>) {
      state.board = payload.board
    },
    changeCollaborators(
      state,
      { payload }: PayloadAction<OfBoard & { collaborators: BoardCollaborator[] }>,
    ) {
      state.collaborators = payload.collaborators
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(submitLikeListingRequest, show(like, dislike))
      .addCase(submitLikeListingFailure, takeBack(like, dislike))
      .addCase(submitLikeListingSuccess, (state, { payload }) =>
        confirm(state, payload, like, dislike, payload.like),
      )
      .addCase(submitDislikeListingRequest, show(dislike, like))
      .addCase(submitDislikeListingFailure, takeBack(dislike, like))
      .addCase(submitDislikeListingSuccess, (state, { payload }) =>
        confirm(state, payload, dislike, like, payload.dislike),
      )
      .addCase(submitRemoveReactionRequest, countRemoval(-1))
      .addCase(submitRemoveReactionFailure, countRemoval(1))
      .addCase(submitRemoveReactionSuccess, (state, { payload }) => {
        const record = findRecord(state, payload.attachmentId)
        if (!record || !payload.removedAttachmentId) return
        const { list } = kindOf(payload.type)
        record[list] = record[list].filter(({ id }) => id !== payload.removedAttachmentId)
      })
      .addCase(submitCommentListingSuccess, (state, { payload }) => {
        findRecord(state, payload.attachmentId)?.comments.push(payload.comment)
      })
      .addCase(submitEditBoardSuccess, (state, { payload }) => {
        if (state.board?.id === payload.id) state.board = payload
      })
      .addCase(submitListingInBoardsSuccess, (state, { payload = [] }) => {
        const removed = payload.filter((item) => item.removed).map(({ id }) => id)
        state.attachedListings = state.attachedListings.filter(({ id }) => !removed.includes(id))
      }),
})

export const {
  getBoardRequest,
  getBoardFailure,
  getBoardSuccess,
  deleteBoardRequest,
  deleteBoardFailure,
  deleteBoardSuccess,
  duplicateBoardRequest,
  duplicateBoardFailure,
  duplicateBoardSuccess,
  changeBoard,
  changeCollaborators,
} = boardSlice.actions

/** Boards by their external id. */
export const boardReducer = keptWhileShown('externalId', boardSlice.reducer)

/** What is known of a board before its first load. */
export const unreadBoard = initialState
