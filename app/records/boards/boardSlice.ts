/*
 * Keeps the state of one board: its record, members and attached listings, and the progress of
 * loading, deleting and duplicating it. For reactions, the `likes` and `dislikes` lists are the
 * source of truth, and the counts and `byMe` flags follow from them. A request changes only the
 * counts and flags; a success changes the lists and recounts, and a failure just recounts. The
 * board record and the collaborators arrive through their own actions, separately from the
 * listings.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { keptWhileMounted } from 'app/services/state/keptById'
import { countVotes, type AttachedListingRecord, type BoardCollaborator } from './boardAttachments'
import { submitEditBoardSuccess } from './boardFormActions'
import type { BoardPayload } from './boardPayload'
import type { BoardRecord } from './boardRecord'
import { submitCommentListingSuccess } from './listingCommentsSlice'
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
  /** The board and its listings have been loaded. They stay when a refetch fails. */
  hasLoaded: false,
  hasFailed: false,
  /** The board was not found: it may have been deleted. */
  isNotFound: false,
  board: null as BoardRecord | null,
  isDuplicated: false,
  duplicatedBoardExternalId: null as string | null,
  collaborators: [] as BoardCollaborator[],
  /** The email addresses of the members, and of invited people; undefined until they are loaded. */
  emails: undefined as string[] | undefined,
  attachedListings: [] as AttachedListingRecord[],
}

type State = typeof initialState
type Failure = BoardPayload & { message: string }
type DuplicateFailure = Failure & {
  /** The server allows each user one copy of a board, and returns the id of the existing one. */
  isDuplicated?: boolean
  alreadyDuplicatedExternalId?: string | null
}

/** The properties of an attached listing that belong to each kind of reaction. */
const like = { list: 'likes', byMe: 'likedByMe', count: 'likesCount' } as const
/**
 * `as const` keeps the property names literal, so TypeScript can check accesses such as
 * `record[kind.count]`.
 */
const dislike = { list: 'dislikes', byMe: 'dislikedByMe', count: 'dislikesCount' } as const
type Kind = typeof like | typeof dislike

/**
 * Inside a reducer this returns a draft, so callers update the state by changing the result. It is
 * undefined if the listing has left the board.
 */
const findRecord = (state: State, attachmentId: string) =>
  state.attachedListings.find(({ id }) => id === attachmentId)

/**
 * Looks in the list and not at the `byMe` flag, which a pending request may already have changed.
 */
const hasReacted = (record: AttachedListingRecord, { list }: Kind, ssoId: string) =>
  record[list].some(({ createdBySsoId }) => createdBySsoId === ssoId)

type Target = PayloadAction<{ attachmentId: string; ssoId: string }>

/** Optimistic update: shows the reaction before the server responds, and removes the opposite one. */
const showOptimistically =
  (kind: Kind, opposite: Kind) =>
  (state: State, { payload: { attachmentId, ssoId } }: Target) => {
    // The lists stay untouched here, because `rollBack` needs them to restore the earlier counts.
    const record = findRecord(state, attachmentId)
    if (!record) return
    // With 3 likes and the user not among them, this gives 4. If the list already holds the user's
    // reaction, the count is left alone.
    if (!hasReacted(record, kind, ssoId)) {
      record[kind.byMe] = true
      record[kind.count]++
    }
    // The check for a positive count prevents -1. After a request to remove the only dislike, the
    // count is 0 while the list still holds the entry; a like sent then must not subtract again.
    if (record[opposite.count] > 0 && hasReacted(record, opposite, ssoId)) {
      record[opposite.byMe] = false
      record[opposite.count]--
    }
  }

/**
 * Updates the lists after a response, and recounts from them, since the board may have been refetched since the tap.
 * Without a change to the lists, this rolls back the optimistic update.
 */
function updateAndRecount(
  state: State,
  { attachmentId, ssoId }: Target['payload'],
  change?: (record: AttachedListingRecord) => void,
) {
  const record = findRecord(state, attachmentId)
  if (!record) return
  // Must run before the recount, which reads the changed lists.
  change?.(record)
  Object.assign(record, countVotes(record, ssoId))
}

/**
 * Passes no change, so the counts return to what the lists say: an optimistic 4 with 3 entries in
 * `likes` becomes 3 again.
 */
const rollBack = (state: State, { payload }: Target) => updateAndRecount(state, payload)

/**
 * Leaves the user with one reaction on the listing. With likes from A and B and the user's own
 * dislike, a confirmed like gives three likes and no dislikes.
 */
const confirm = (
  state: State,
  target: Target['payload'],
  { list }: Kind,
  reaction: AttachedListingRecord['likes'][number],
) =>
  updateAndRecount(state, target, (record) => {
    // Both lists are filtered before the push. A refetch may already have loaded the same
    // reaction, which would otherwise be counted twice, and the opposite one has to go.
    const isOthers = (item: typeof reaction) => item.createdBySsoId !== target.ssoId
    record.likes = record.likes.filter(isOthers)
    record.dislikes = record.dislikes.filter(isOthers)
    record[list].push(reaction)
  })

const kindOf = (type: 'like' | 'dislike') => (type === 'like' ? like : dislike)

/** One board with its listings. */
const boardSlice = createSlice({
  name: 'board',
  initialState,
  reducers: {
    // The board and its listings are kept, so a refetch doesn't empty the screen.
    getBoardRequest(state, _action: PayloadAction<BoardPayload>) {
      state.isLoading = true
      state.message = ''
      state.isDuplicated = false
    },
    getBoardFailure(state, { payload }: PayloadAction<Failure & { isNotFound?: boolean }>) {
      const { message, isNotFound = false } = payload
      // Drops everything known about the board, including its listings and members. `isLoading`
      // has to be overridden because it starts as true.
      if (isNotFound) return { ...initialState, isLoading: false, isNotFound }
      state.isLoading = false
      state.message = message
      // A failed refetch sets the message but not `hasFailed`, since the listings loaded earlier
      // are still there.
      state.hasFailed = !state.hasLoaded
    },
    getBoardSuccess(
      state,
      { payload }: PayloadAction<BoardPayload & { attachedListings: AttachedListingRecord[] }>,
    ) {
      state.isLoading = false
      state.hasLoaded = true
      state.hasFailed = false
      state.isNotFound = false
      state.message = ''
      // Replaces all listings, including their optimistic counts. This is why reaction responses
      // recount from the lists instead of adding or subtracting 1.
      state.attachedListings = payload.attachedListings
    },
    deleteBoardRequest(state, _action: PayloadAction<BoardPayload>) {
      state.isLoading = true
      state.success = false
      state.message = ''
    },
    deleteBoardFailure(state, { payload }: PayloadAction<Failure>) {
      state.isLoading = false
      state.success = false
      state.message = payload.message
    },
    // Only the status changes; the record and listings remain in the state.
    deleteBoardSuccess(state, _action: PayloadAction<BoardPayload & { id: string }>) {
      state.isLoading = false
      state.success = true
      state.message = ''
    },
    duplicateBoardRequest(state, _action: PayloadAction<BoardPayload>) {
      state.isLoading = true
      state.message = ''
      state.isDuplicated = false
      state.duplicatedBoardExternalId = null
    },
    duplicateBoardFailure(state, { payload }: PayloadAction<DuplicateFailure>) {
      state.isLoading = false
      state.message = payload.message
      // The flag is optional, so a failure without it counts as not duplicated.
      state.isDuplicated = Boolean(payload.isDuplicated)
      state.duplicatedBoardExternalId =
        payload.alreadyDuplicatedExternalId || state.duplicatedBoardExternalId
    },
    duplicateBoardSuccess(state, _action: PayloadAction<BoardPayload & { copy: BoardRecord }>) {
      state.isLoading = false
      state.message = ''
      state.duplicatedBoardExternalId = null
    },
    changeBoard(state, { payload }: PayloadAction<BoardPayload & { board: BoardRecord }>) {
      state.board = payload.board
    },
    // Both are replaced together, so the emails go back to undefined if the payload has none.
    changeCollaborators(
      state,
      { payload }: PayloadAction<BoardPayload & Pick<State, 'collaborators' | 'emails'>>,
    ) {
      state.collaborators = payload.collaborators
      state.emails = payload.emails
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(submitLikeListingRequest, showOptimistically(like, dislike))
      .addCase(submitLikeListingFailure, rollBack)
      .addCase(submitLikeListingSuccess, (state, { payload }) =>
        confirm(state, payload, like, payload.like),
      )
      .addCase(submitDislikeListingRequest, showOptimistically(dislike, like))
      .addCase(submitDislikeListingFailure, rollBack)
      .addCase(submitDislikeListingSuccess, (state, { payload }) =>
        confirm(state, payload, dislike, payload.dislike),
      )
      .addCase(submitRemoveReactionRequest, (state, { payload }) => {
        // The entry stays in its list until the success arrives, so that a failure can restore the
        // count from it.
        const record = findRecord(state, payload.attachmentId)
        if (!record) return
        const { byMe, count } = kindOf(payload.type)
        record[byMe] = false
        record[count]--
      })
      .addCase(submitRemoveReactionFailure, rollBack)
      .addCase(submitRemoveReactionSuccess, (state, { payload }) =>
        updateAndRecount(state, payload, (record) => {
          const { list } = kindOf(payload.type)
          // `removedAttachmentId` is matched against the ids of the reactions, whereas
          // `attachmentId` identifies the listing.
          record[list] = record[list].filter(({ id }) => id !== payload.removedAttachmentId)
        }),
      )
      .addCase(submitCommentListingSuccess, (state, { payload }) => {
        const comments = findRecord(state, payload.attachmentId)?.comments
        // If the response was lost, a refetch may have loaded the comment already.
        if (comments?.every(({ id }) => id !== payload.comment.id)) comments.push(payload.comment)
      })
      .addCase(submitEditBoardSuccess, (state, { payload }) => {
        // The payload replaces the whole record, so an edit of another board must not pass. Before
        // a board is stored, the comparison fails and the edit is ignored.
        if (state.board?.id === payload.id) state.board = payload
      })
      .addCase(submitListingInBoardsSuccess, (state, { payload = [] }) => {
        // Only removals are applied here. Added listings enter the state through
        // `getBoardSuccess`, the one place that brings in new ones.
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
export const boardReducer = keptWhileMounted('externalId', boardSlice.reducer)

/** The state of a board before its first load. */
export const initialBoard = initialState
