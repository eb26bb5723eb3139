import { call, put, select } from 'typed-redux-saga'
import { TrackListingCommentSubmitted } from 'app/analytics/boardEvents'
import { localized } from 'app/i18n/localized'
import { formTyped, selectForm } from 'app/services/forms/formsSlice'
import type { FormKey } from 'app/services/forms/formTitles'
import { formWorker, tellReason } from 'app/services/forms/formWorker'
import { ssoIdSelector } from 'app/session/userSelectors'
import { commentListingRequest } from './boardChangeRequests'
import { fetchBoardAttachments } from './boardsRequests'
import { lookBriefly } from './lookBriefly'
import { selectAttachedListings, selectListingOnBoard } from 'app/records/boards/boardsSelectors'
import {
  submitCommentListingSuccess,
  type submitCommentListingRequest,
} from 'app/records/boards/listingCommentsSlice'

type Target = { boardId: string; attachmentId: string }

/** Sends a comment. Where only the answer was lost, the board holds it, and nobody needs to write it again. */
function* sendComment(externalId: string, target: Target, text: string) {
  const { boardId, attachmentId } = target
  const ssoId = yield* select(ssoIdSelector)
  const record = (yield* select(selectAttachedListings, externalId)).find(
    ({ id }) => id === attachmentId,
  )
  const known = record?.comments.map(({ id }) => id) ?? []
  try {
    return yield* call(commentListingRequest, target, text)
  } catch (error) {
    const board = yield* lookBriefly(() => fetchBoardAttachments(boardId))
    const sent = board?.comments[attachmentId]?.find(
      ({ id, comment, createdBySsoId }) =>
        comment === text && createdBySsoId === ssoId && !known.includes(id),
    )
    if (!sent) throw error
    return sent
  }
}

type Request = ReturnType<typeof submitCommentListingRequest>

const getKey = ({ payload }: Request): FormKey => `comment/${payload.attachmentId}`

/** A comment still reaches its listing when the sheet has been closed meanwhile. */
export const commentListingWorker = formWorker(
  'commentListingWorker',
  getKey,
  function* (request: Request) {
    const { externalId, attachmentId, text } = request.payload
    const counts = yield* select(selectListingOnBoard, externalId, attachmentId)
    if (!counts?.board.id) throw new Error(localized('common.exceptions.something_went_wrong'))
    const target = { boardId: counts.board.id, attachmentId }
    const comment = yield* sendComment(externalId, target, text)
    yield* put(submitCommentListingSuccess({ externalId, attachmentId, comment }))
    TrackListingCommentSubmitted(counts)

    // What was added since then is the next comment.
    const key = getKey(request)
    const typed = String((yield* select(selectForm, key)).words.comment ?? '')
    const rest = typed.startsWith(text) ? typed.slice(text.length).trimStart() : ''
    if (rest) yield* put(formTyped({ key, words: { comment: rest } }))
  },
  tellReason,
)
