import { call, delay, put, race, select } from 'typed-redux-saga'
import {
  TrackBoardCreated,
  TrackBoardDescriptionAdded,
  TrackBoardDescriptionEdited,
  TrackBoardListingSaved,
} from 'app/analytics/boardEvents'
import { localized } from 'app/i18n/localized'
import { addOSTrigger, InAppTriggers } from 'app/session/push'
import { worker } from 'app/services/state/worker'
import { selectUserEmail } from 'app/session/profileSelectors'
import { ssoIdSelector } from 'app/session/userSelectors'
import { getAllBoardsRequest } from 'app/records/boards/allBoardsSlice'
import { BoardCreatedSubject$ } from './BoardCreatedSubject'
import { BoardsSectionSubject$ } from './BoardsSectionSubject'
import { createBoardRequest, editBoardRequest } from './boardChangeRequests'
import { fetchSelectedBoards, fetchUserBoards } from './boardsRequests'
import { selectCreateBoardForm, selectModifiedBoardValues } from './boardFormSelectors'
import {
  changeBoardActivity,
  changeBoardActivityDate,
  changeBoardDescription,
  changeBoardIsNotificationsEnabled,
  changeBoardLocation,
  changeBoardName,
  resetBoardForm,
  submitCreateBoardFailure,
  submitCreateBoardSuccess,
  submitEditBoardFailure,
  submitEditBoardSuccess,
  type prefillBoardForm,
  type submitCreateBoardRequest,
  type submitEditBoardRequest,
} from 'app/records/boards/boardFormSlice'
import {
  selectBoard,
  selectBoardsActiveListing,
  selectBoardsOrigin,
} from 'app/records/boards/boardsSelectors'
import type { BoardValues } from 'app/records/boards/boardRecord'
import { failAloud } from './failAloud'

const LONGEST_LOOK = 3000

/** The user's board of that name, if it holds the listing. */
async function findBoard(ssoId: string, listingId: string, { name = '' }: BoardValues) {
  const [boards, saved] = await Promise.all([
    fetchUserBoards(ssoId),
    fetchSelectedBoards(ssoId, listingId),
  ])
  const board = boards.find((other) => other.name.trim() === name.trim())
  const favBoardAttachment = saved.find(
    (entry) => entry.boardId === board?.id && entry.listingId === listingId,
  )
  return board && favBoardAttachment && { board, favBoardAttachment }
}

/** Where only the answer was lost the board is there, and another try would be refused for its name. */
function* createBoard(listingId: string, values: BoardValues) {
  try {
    return yield* call(createBoardRequest, listingId, values)
  } catch (error) {
    const ssoId = (yield* select(ssoIdSelector)) ?? ''
    const look = () => findBoard(ssoId, listingId, values).catch(() => undefined)
    const { created } = yield* race({ created: call(look), late: delay(LONGEST_LOOK) })
    if (created) return created
    // The form offers the board whose name stands in the way, once it is known.
    yield* put(getAllBoardsRequest())
    throw error
  }
}

export const createBoardWorker = worker(
  'createBoardWorker',
  function* ({ payload: { externalId } }: ReturnType<typeof submitCreateBoardRequest>) {
    const listing = yield* select(selectBoardsActiveListing)
    if (!listing) throw new Error(localized('common.exceptions.something_went_wrong'))
    const origin = yield* select(selectBoardsOrigin)
    const email = yield* select(selectUserEmail)
    const form = yield* select(selectCreateBoardForm, externalId)
    const created = yield* createBoard(listing.id, form)

    yield* put(submitCreateBoardSuccess({ ...created, externalId }))
    yield* put(resetBoardForm({ externalId }))
    BoardCreatedSubject$.next()
    BoardsSectionSubject$.next()

    const { board } = created
    TrackBoardCreated({ board, listingId: listing.id, origin, email })
    TrackBoardListingSaved({
      boardIds: [board.id],
      isNewBoard: true,
      listingId: listing.id,
      activity: board.activity ?? undefined,
      origin,
    })
    addOSTrigger('action', InAppTriggers.CreateBoard)
  },
  failAloud((message, { payload }: ReturnType<typeof submitCreateBoardRequest>) =>
    submitCreateBoardFailure({ ...payload, message }),
  ),
)

/** The form closes itself. */
export const editBoardWorker = worker(
  'editBoardWorker',
  function* ({ payload: { externalId } }: ReturnType<typeof submitEditBoardRequest>) {
    const board = yield* select(selectBoard, externalId)
    const changes = yield* select(selectModifiedBoardValues, externalId)
    if (!board?.id) throw new Error(localized('common.exceptions.something_went_wrong'))
    if (!Object.keys(changes).length) {
      yield* put(submitEditBoardSuccess({ ...board, externalId }))
      return
    }
    const saved = yield* call(editBoardRequest, board.id, changes)
    yield* put(submitEditBoardSuccess({ ...saved, externalId }))
    BoardsSectionSubject$.next()

    const { length } = saved.description
    if (!board.description && length) TrackBoardDescriptionAdded(saved, length)
    if (changes.description !== undefined) TrackBoardDescriptionEdited(saved, length)
  },
  // The form stays open with what the user has typed.
  failAloud((message, { payload: { externalId } }: ReturnType<typeof submitEditBoardRequest>) =>
    submitEditBoardFailure({ externalId, message }),
  ),
)

export const prefillBoardFormWorker = worker(
  'prefillBoardFormWorker',
  function* ({ payload: { externalId } }: ReturnType<typeof prefillBoardForm>) {
    const board = yield* select(selectBoard, externalId)
    if (!board) throw new Error('No board to change')
    const { name, activity, activityDate, description, isNotificationsEnabled, location } = board
    yield* put(changeBoardName({ externalId, value: name }))
    yield* put(changeBoardActivity({ externalId, value: activity }))
    yield* put(changeBoardActivityDate({ externalId, value: activityDate }))
    yield* put(changeBoardDescription({ externalId, value: description }))
    yield* put(changeBoardIsNotificationsEnabled({ externalId, value: isNotificationsEnabled }))
    yield* put(changeBoardLocation({ externalId, value: location }))
  },
)
