/*
 * Lets the user join a board, and invite others to it by email. Both workers first find the board
 * in the state, because the requests need its internal id as well as the external one. They then
 * send the change through `requestOnBoard` and refetch the members with `updateCollaborators`.
 * That refetch catches its own errors, so it can't turn a successful change into a failure.
 */
import { call, put, select } from 'typed-redux-saga'
import { TrackBoardInvite } from 'app/analytics/boardEvents'
import { localized } from 'app/i18n/localized'
import { UserFacingError } from 'app/i18n/UserFacingError'
import { getListingBoardsRequest } from 'app/records/boards/allBoardsSlice'
import {
  selectBoard,
  selectBoardById,
  selectBoardEmails,
  selectProjectInviteId,
} from 'app/records/boards/boardsSelectors'
import {
  resetJoinBoard,
  submitJoinBoardFailure,
  submitJoinBoardSuccess,
  type submitJoinBoardRequest,
} from 'app/records/boards/joinBoardSlice'
import { formWorker } from 'app/services/forms/formWorker'
import { worker } from 'app/services/state/worker'
import { addOSTrigger, InAppTriggers } from 'app/session/push'
import { ssoIdSelector } from 'app/session/userSelectors'
import { inviteByEmailToBoardRequest, joinBoardRequest } from './boardChangeRequests'
import { updateCollaborators } from './boardsWorkers'
import { showInvitedCollaboratorSuccessToast } from './boardToasts'
import { requestOnBoard } from './requestOnBoard'
import { flushBoardRemovals } from './savingWorkers'
import type { submitInviteRequest } from './submitInviteRequest'

/**
 * The order counts: success is reported right after the response, before the refetch of the
 * members, so the user doesn't wait for it.
 */
export const joinBoardWorker = worker(
  'joinBoardWorker',
  function* ({ payload: externalId }: ReturnType<typeof submitJoinBoardRequest>) {
    const ssoId = (yield* select(ssoIdSelector)) ?? ''
    const board = yield* select(selectBoard, externalId)
    const inviteId = yield* select(selectProjectInviteId)
    // Leaves the worker before anything is sent. The invitation stays in the state, since
    // `resetJoinBoard` isn't reached.
    if (!board?.id) throw new Error('The board is unknown')
    const ids = { boardId: board.id, externalId }
    yield* requestOnBoard(externalId, () => joinBoardRequest(ids, ssoId, inviteId))
    yield* put(submitJoinBoardSuccess())
    addOSTrigger('action', InAppTriggers.JoinBoard)
    // The board's listings now count as saved, for the hearts and the checkboxes in the sheet.
    yield* put(getListingBoardsRequest())
    // Discards the invitation only after the user is among the members: with neither, the board is read-only.
    yield* updateCollaborators(externalId)
    yield* put(resetJoinBoard())
  },
  submitJoinBoardFailure,
)

/**
 * The second argument names the form by its board, so invitations to two boards have separate form
 * states.
 */
export const inviteByEmailWorker = formWorker(
  'inviteByEmailWorker',
  ({ payload }: ReturnType<typeof submitInviteRequest>) => `collaborators/${payload.externalId}`,
  function* ({ payload }) {
    const { boardId, externalId, emails, message } = payload
    // The user's boards may still be loading, for example after a link has opened this one.
    const board =
      (yield* select(selectBoardById, boardId)) ?? (yield* select(selectBoard, externalId))
    // Neither the user's boards nor the opened board is loaded. The error carries a translated
    // text, as this one is meant for the user.
    if (!board?.id)
      throw new UserFacingError(localized('screens.add_collaborators.exception.try_again'))
    // `call` waits until the pending removals of this board are done, so the invitation goes out
    // after them.
    yield* call(flushBoardRemovals, board.id)
    const ids = { boardId: board.id, externalId }
    const existingEmails = yield* select(selectBoardEmails, externalId)
    // Nothing is sent yet: `requestOnBoard` receives the function, and the addresses that were on
    // the board before the request go with it.
    const invite = () => inviteByEmailToBoardRequest(ids, emails, message, existingEmails)
    yield* requestOnBoard(externalId, invite)

    TrackBoardInvite({
      emailsCount: emails.length,
      board,
      isDefaultMessage:
        message === localized('screens.add_collaborators.add_personal_message.default_text'),
    })
    yield* updateCollaborators(externalId)
    // True selects the plural: one address gives false, two give true.
    showInvitedCollaboratorSuccessToast(emails.length > 1)
  },
)
