import { call, put, select } from 'typed-redux-saga'
import { TrackListingCommentSubmitted } from 'app/analytics/boardEvents'
import { worker } from 'app/services/state/worker'
import { commentListingRequest } from './boardChangeRequests'
import { selectListingCommentsSlice, selectListingOnBoard } from './boardsSelectors'
import { failAloud } from './failAloud'
import { submitCommentListingFailure, submitCommentListingSuccess } from './listingCommentsSlice'

/** A comment still reaches its listing when the sheet has been closed meanwhile. */
export const commentListingWorker = worker(
  'commentListingWorker',
  function* () {
    const { activeAttachment, comment, isValid } = yield* select(selectListingCommentsSlice)
    const attachmentId = activeAttachment?.id ?? ''
    const counts = yield* select(selectListingOnBoard, attachmentId)
    if (!counts?.board.id || !isValid) {
      yield* put(submitCommentListingFailure(''))
      return
    }
    const target = { boardId: counts.board.id, attachmentId }
    const sent = yield* call(commentListingRequest, target, comment)
    yield* put(submitCommentListingSuccess({ comment: sent, activeAttachmentId: attachmentId }))
    TrackListingCommentSubmitted(counts)
  },
  failAloud(submitCommentListingFailure),
)
