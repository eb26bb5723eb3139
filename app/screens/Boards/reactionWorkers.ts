/*
 * Sends likes, dislikes and removals of reactions to the server. One factory holds the common
 * course: find the listing on its board, send the request, then dispatch success or failure. The
 * three workers supply just the steps in which they differ. Since the card already shows the
 * change, each path has to end in a success or a failure action, or the optimistic state would
 * stay unsettled.
 */
import type { Action, PayloadAction } from '@reduxjs/toolkit'
import { put, select } from 'typed-redux-saga'
import { TrackListingReactionSubmitted } from 'app/analytics/boardEvents'
import { BOARD_ATTACHMENT_NAMESPACES } from 'app/records/boards/boardAttachments'
import { selectListingOnBoard } from 'app/records/boards/boardsSelectors'
import {
  submitDislikeListingFailure,
  submitDislikeListingSuccess,
  submitLikeListingFailure,
  submitLikeListingSuccess,
  submitRemoveReactionFailure,
  submitRemoveReactionSuccess,
  type Reaction,
  type ReactionRemoval,
} from 'app/records/boards/reactionsSlice'
import { worker } from 'app/services/state/worker'
import {
  dislikeListingRequest,
  likeListingRequest,
  removeReactionRequest,
} from './boardChangeRequests'
import { requestOnBoard } from './requestOnBoard'

const { Upvote, Downvote } = BOARD_ATTACHMENT_NAMESPACES

/**
 * What differs between the reactions. The payload goes to each step because the resulting actions
 * must name the same board, listing and user as the tap.
 */
type Steps<Payload, Result> = {
  nsType: (payload: Payload) => string
  /** Null when there is nothing to send. */
  send: (boardId: string, payload: Payload) => Promise<Result> | null
  succeed: (payload: Payload, result: Result) => Action
  /** Rolls back the optimistic update: the card shows a reaction right after the tap. */
  fail: (payload: Payload, message: string) => Action
}

const reactionWorker = <Payload extends Reaction, Result>(
  location: string,
  { nsType, send, succeed, fail }: Steps<Payload, Result>,
) =>
  worker(
    location,
    function* ({ payload }: PayloadAction<Payload>) {
      const { externalId, attachmentId } = payload
      const listingOnBoard = yield* select(selectListingOnBoard, externalId, attachmentId)
      // The request starts here, as only the result of `send` tells whether there is anything to
      // send. A board without an id can't be addressed, so nothing is sent for it.
      const request = listingOnBoard?.board.id ? send(listingOnBoard.board.id, payload) : null
      if (!listingOnBoard || !request) {
        // The empty message undoes the optimistic update without giving an error text.
        yield* put(fail(payload, ''))
        return
      }
      // Gets the promise that is already running, so the request isn't sent twice. With the
      // attachment id, a 404 can be explained as a missing listing, not just a missing board.
      const result = yield* requestOnBoard(externalId, () => request, attachmentId)
      yield* put(succeed(payload, result))
      // Reached only after a success, with the listing as it was before the request.
      TrackListingReactionSubmitted({ ...listingOnBoard, nsType: nsType(payload) })
    },
    (message, { payload }) => fail(payload, message),
  )

export const likeListingWorker = reactionWorker('likeListingWorker', {
  nsType: () => Upvote,
  send: (boardId, { attachmentId, ssoId }: Reaction) =>
    likeListingRequest({ boardId, attachmentId, ssoId }),
  succeed: ({ externalId, attachmentId, ssoId }, like) =>
    submitLikeListingSuccess({ like, externalId, attachmentId, ssoId }),
  fail: ({ externalId, attachmentId, ssoId }, message) =>
    submitLikeListingFailure({ message, externalId, attachmentId, ssoId }),
})

export const dislikeListingWorker = reactionWorker('dislikeListingWorker', {
  nsType: () => Downvote,
  send: (boardId, { attachmentId, ssoId }: Reaction) =>
    dislikeListingRequest({ boardId, attachmentId, ssoId }),
  succeed: ({ externalId, attachmentId, ssoId }, dislike) =>
    submitDislikeListingSuccess({ dislike, externalId, attachmentId, ssoId }),
  fail: ({ externalId, attachmentId, ssoId }, message) =>
    submitDislikeListingFailure({ message, externalId, attachmentId, ssoId }),
})

export const removeReactionWorker = reactionWorker<ReactionRemoval, string>(
  'removeReactionWorker',
  {
    // A removal is tracked under the kind of reaction it removes: taking back a like counts as
    // Upvote.
    nsType: ({ type }) => (type === 'like' ? Upvote : Downvote),
    // Without a reaction id the server can't be told what to delete. Null then leads to the
    // rollback, and the card shows the reaction again.
    send: (_boardId, { reactionId }) => (reactionId ? removeReactionRequest(reactionId) : null),
    succeed: ({ externalId, attachmentId, ssoId, type }, removedAttachmentId) =>
      submitRemoveReactionSuccess({ removedAttachmentId, externalId, attachmentId, ssoId, type }),
    fail: ({ externalId, attachmentId, ssoId, type }, message) =>
      submitRemoveReactionFailure({ message, externalId, attachmentId, ssoId, type }),
  },
)
