/*
 * Tracks liking, disliking and removing a reaction to a listing on a board. The three kinds of
 * request share one loading flag and one message, so the state can't tell which of them it
 * describes. The reactions themselves travel in the success payloads and have no field here.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { begin, succeed } from 'app/services/state/requestReducers'
import type { ListingReactionModel } from './boardAttachments'

/** The listing by its attachment to a board, and the signed-in user. */
type Target = { externalId: string; attachmentId: string; ssoId: string }
export type Reaction = Target & { listingId: string }
type ReactionType = 'like' | 'dislike'
type Removal = Target & { type: ReactionType }

/**
 * Carries the listing and the reaction's own id besides the type, while the outcome actions of a
 * removal name only the target and the type.
 */
export type ReactionRemoval = Reaction & { type: ReactionType; reactionId: string | null }

const initialState = { isLoading: false, message: '' }
type State = typeof initialState

/**
 * The empty outer call exists for its type argument: each failure action then requires its own ids
 * next to the message. Only the message is stored.
 */
const fail =
  <Payload extends { message: string }>() =>
  (state: State, { payload }: PayloadAction<Payload>) => {
    state.isLoading = false
    state.message = payload.message
  }

const reactionsSlice = createSlice({
  name: 'reactions',
  initialState,
  reducers: {
    submitLikeListingRequest: begin<Reaction>(),
    submitLikeListingSuccess: succeed<Target & { like: ListingReactionModel }>(),
    submitLikeListingFailure: fail<Target & { message: string }>(),
    submitDislikeListingRequest: begin<Reaction>(),
    submitDislikeListingSuccess: succeed<Target & { dislike: ListingReactionModel }>(),
    submitDislikeListingFailure: fail<Target & { message: string }>(),
    submitRemoveReactionRequest: begin<ReactionRemoval>(),
    submitRemoveReactionSuccess: succeed<Removal & { removedAttachmentId: string }>(),
    submitRemoveReactionFailure: fail<Removal & { message: string }>(),
  },
})

export const {
  submitLikeListingRequest,
  submitLikeListingSuccess,
  submitLikeListingFailure,
  submitDislikeListingRequest,
  submitDislikeListingSuccess,
  submitDislikeListingFailure,
  submitRemoveReactionRequest,
  submitRemoveReactionSuccess,
  submitRemoveReactionFailure,
} = reactionsSlice.actions

export const reactionsReducer = reactionsSlice.reducer
