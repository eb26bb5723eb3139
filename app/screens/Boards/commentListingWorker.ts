import { call, delay, put, race, select } from 'typed-redux-saga'
import { TrackListingCommentSubmitted } from 'app/analytics/boardEvents'
import { worker } from 'app/services/state/worker'
import { ssoIdSelector } from 'app/session/userSelectors'
import { commentListingRequest } from './boardChangeRequests'
import { fetchBoardAttachments } from './boardsRequests'
import {
  selectAttachedListings,
  selectComment,
  selectListingOnBoard,
} from 'app/records/boards/boardsSelectors'
import { failAloud } from './failAloud'
import {
  submitCommentListingFailure,
  submitCommentListingSuccess,
  type submitCommentListingRequest,
} from 'app/records/boards/listingCommentsSlice'

const LONGEST_LOOK = 3000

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
    const look = () => fetchBoardAttachments(boardId).catch(() => null)
    // A server in trouble is asked several times, for which nobody waits.
    const { board } = yield* race({ board: call(look), late: delay(LONGEST_LOOK) })
    const sent = board?.comments[attachmentId]?.find(
      ({ id, comment, createdBySsoId }) =>
        comment === text && createdBySsoId === ssoId && !known.includes(id),
    )
    if (!sent) throw error
    return sent
  }
}

/** A comment still reaches its listing when the sheet has been closed meanwhile. */
export const commentListingWorker = worker(
  'commentListingWorker',
  function* ({ payload }: ReturnType<typeof submitCommentListingRequest>) {
    const { externalId, attachmentId } = payload
    const { comment: text, isValid } = yield* select(selectComment, attachmentId)
    const counts = yield* select(selectListingOnBoard, externalId, attachmentId)
    if (!counts?.board.id || !isValid) {
      yield* put(submitCommentListingFailure({ attachmentId, message: '' }))
      return
    }
    const target = { boardId: counts.board.id, attachmentId }
    const comment = yield* sendComment(externalId, target, text)
    yield* put(
      submitCommentListingSuccess({ externalId, comment, text, activeAttachmentId: attachmentId }),
    )
    TrackListingCommentSubmitted(counts)
  },
  failAloud((message, { payload }: ReturnType<typeof submitCommentListingRequest>) =>
    submitCommentListingFailure({ ...payload, message }),
  ),
)
