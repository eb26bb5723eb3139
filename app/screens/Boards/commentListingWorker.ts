/*
 * Sends a comment and puts the result into the state, then tidies the text field. The worker needs
 * the listing to be on a loaded board, because the request takes the internal id of that board.
 * The field may change while the request runs, so it is read again afterwards and not taken from
 * the action.
 */
import { put, select } from 'typed-redux-saga'
import { TrackListingCommentSubmitted } from 'app/analytics/boardEvents'
import { selectAttachedListings, selectListingOnBoard } from 'app/records/boards/boardsSelectors'
import {
  submitCommentListingSuccess,
  type submitCommentListingRequest,
} from 'app/records/boards/listingCommentsSlice'
import { formEdited, selectForm } from 'app/services/forms/formsSlice'
import type { FormKey } from 'app/services/forms/formTitles'
import { formWorker } from 'app/services/forms/formWorker'
import { ssoIdSelector } from 'app/session/userSelectors'
import { commentListingRequest } from './boardChangeRequests'
import { requestOnBoard } from './requestOnBoard'

type Request = ReturnType<typeof submitCommentListingRequest>

/**
 * Must match the key that the text field uses for its form, or the worker would read and change
 * the wrong one.
 */
const getKey = ({ payload }: Request): FormKey => `comment/${payload.attachmentId}`

/** Sends a comment, even if the user closes the sheet before the response. */
export const commentListingWorker = formWorker(
  'commentListingWorker',
  getKey,
  function* (request: Request) {
    const { externalId, attachmentId, text } = request.payload
    const listingOnBoard = yield* select(selectListingOnBoard, externalId, attachmentId)
    if (!listingOnBoard?.board.id) throw new Error('The board is unknown')
    const target = {
      boardId: listingOnBoard.board.id,
      attachmentId,
      ssoId: (yield* select(ssoIdSelector)) ?? '',
    }
    const listings = yield* select(selectAttachedListings, externalId)
    // The comments known before sending are passed along with the text. The list is undefined if
    // the attachment has no record.
    const existingIds = listings.find(({ id }) => id === attachmentId)?.comments.map(({ id }) => id)
    const send = () => commentListingRequest(target, text, existingIds)
    const comment = yield* requestOnBoard(externalId, send, attachmentId)
    yield* put(submitCommentListingSuccess({ externalId, attachmentId, comment }))
    TrackListingCommentSubmitted(listingOnBoard)

    // Text that the user has added during the request becomes the next comment.
    const key = getKey(request)
    const input = String((yield* select(selectForm, key)).values.comment ?? '')
    // If "Nice" was sent and the field now holds "Nice view", "view" remains. If the text no
    // longer starts with what was sent, or equals it, nothing is kept.
    const rest = input.startsWith(text) ? input.slice(text.length).trimStart() : ''
    if (rest) yield* put(formEdited({ key, values: { comment: rest } }))
  },
)
