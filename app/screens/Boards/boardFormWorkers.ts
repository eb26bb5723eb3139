/*
 * Submits the two board forms: one worker creates a board for a listing, the other sends the
 * changes of an existing board. The function before each generator gives the key of the form it
 * belongs to. Both send the request first, then store the server's answer with a success action,
 * and only then signal BoardsSectionSubject$ and track the event. A request that throws therefore
 * leaves no stored board and no tracked event.
 */
import { call, put, select } from 'typed-redux-saga'
import {
  TrackBoardCreated,
  TrackBoardDescriptionAdded,
  TrackBoardDescriptionEdited,
  TrackBoardListingSaved,
} from 'app/analytics/boardEvents'
import {
  submitCreateBoardSuccess,
  submitEditBoardSuccess,
  type submitCreateBoardRequest,
  type submitEditBoardRequest,
} from 'app/records/boards/boardFormActions'
import {
  selectBoard,
  selectBoards,
  selectBoardsOrigin,
  selectLastBoardsLoad,
} from 'app/records/boards/boardsSelectors'
import { formWorker } from 'app/services/forms/formWorker'
import { addOnce } from 'app/services/server/addOnce'
import { selectUserEmail } from 'app/session/profileSelectors'
import { addOSTrigger, InAppTriggers } from 'app/session/push'
import { ssoIdSelector } from 'app/session/userSelectors'
import { createBoardRequest, editBoardRequest } from './boardChangeRequests'
import { fetchSelectedBoards, fetchUserBoards } from './boardsRequests'
import { BoardsSectionSubject$ } from './BoardsSectionSubject'
import { requestOnBoard } from './requestOnBoard'

/** The user's boards that contain a listing. */
async function fetchBoardsOf(listingId: string, ssoId: string) {
  // The two requests run at the same time, and if either fails, the whole lookup fails.
  const [boards, saved] = await Promise.all([
    fetchUserBoards(ssoId),
    fetchSelectedBoards(ssoId, listingId),
  ])
  return boards.flatMap((board) => {
    const { id, name } = board
    // A board without an entry for this listing yields an empty array, which flatMap drops from
    // the result.
    const entry = saved.find((one) => one.boardId === id && one.listingId === listingId)
    const favBoardAttachment = entry && { ...entry, listingId }
    return favBoardAttachment ? [{ id, name: name.trim(), board, favBoardAttachment }] : []
  })
}

/** Idempotent create: if an earlier try has created the board after all, a retry updates that one. */
export const createBoardWorker = formWorker(
  'createBoardWorker',
  ({ payload }: ReturnType<typeof submitCreateBoardRequest>) => payload.key,
  function* ({ payload: { key, listingId, values } }) {
    if (!listingId) throw new Error('No listing for the board')
    const origin = yield* select(selectBoardsOrigin)
    const email = yield* select(selectUserEmail)
    const ssoId = (yield* select(ssoIdSelector)) ?? ''
    // The trimmed name matches the trimmed names that fetchBoardsOf returns; the requests
    // themselves get the values as entered.
    const sent = { ...values, name: values.name?.trim() }
    const isLoaded = (yield* select(selectLastBoardsLoad)) === 'done'
    // Undefined says that the boards aren't known yet, which differs from an empty list, where the
    // user is known to have none.
    const existingIds = isLoaded ? (yield* select(selectBoards)).map(({ id }) => id) : undefined
    const { board, favBoardAttachment } = yield* call(() =>
      addOnce(key, sent, {
        send: () => createBoardRequest(listingId, values),
        fetchExisting: () => fetchBoardsOf(listingId, ssoId),
        // The retry keeps the attachment that was found and sends the form's values to its board,
        // so the answer has the same shape as that of a create.
        change: async ({ id, favBoardAttachment }) => ({
          board: await editBoardRequest(id ?? '', values),
          favBoardAttachment,
        }),
        existingIds,
      }),
    )

    yield* put(submitCreateBoardSuccess({ board, favBoardAttachment }))
    BoardsSectionSubject$.next()

    TrackBoardCreated({ board, listingId, origin, email })
    TrackBoardListingSaved({
      boardIds: [board.id],
      isNewBoard: true,
      listingId,
      activity: board.activity ?? undefined,
      origin,
    })
    addOSTrigger('action', InAppTriggers.CreateBoard)
  },
)

export const editBoardWorker = formWorker(
  'editBoardWorker',
  ({ payload }: ReturnType<typeof submitEditBoardRequest>) => `board/${payload.externalId}`,
  function* ({ payload: { externalId, changes } }) {
    const board = yield* select(selectBoard, externalId)
    if (!board?.id) throw new Error('The board is unknown')
    // The constant keeps the checked, non-null type inside the callback below.
    const { id } = board
    const saved = yield* requestOnBoard(externalId, () => editBoardRequest(id, changes))
    // The external id of the request comes last and so overrides the one in the answer.
    yield* put(submitEditBoardSuccess({ ...saved, externalId }))
    BoardsSectionSubject$.next()

    // The board was read before the request, so its description is still the old one. Going from
    // none to "Under the stars" tracks an added and an edited description, both with length 15.
    const { length } = saved.description
    if (!board.description && length) TrackBoardDescriptionAdded(saved, length)
    if (changes.description !== undefined) TrackBoardDescriptionEdited(saved, length)
  },
)
