import { call, put, select } from 'typed-redux-saga'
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
import { BoardCreatedSubject$ } from './BoardCreatedSubject'
import { BoardsSectionSubject$ } from './BoardsSectionSubject'
import { createBoardRequest, editBoardRequest } from './boardChangeRequests'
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
  type submitEditBoardRequest,
} from 'app/records/boards/boardFormSlice'
import {
  selectBoard,
  selectBoardsActiveListing,
  selectBoardsOrigin,
} from 'app/records/boards/boardsSelectors'
import { NEW_BOARD } from 'app/records/boards/ofEachBoard'
import { failAloud } from './failAloud'

export const createBoardWorker = worker(
  'createBoardWorker',
  function* () {
    const listing = yield* select(selectBoardsActiveListing)
    if (!listing) throw new Error(localized('common.exceptions.something_went_wrong'))
    const origin = yield* select(selectBoardsOrigin)
    const email = yield* select(selectUserEmail)
    const form = yield* select(selectCreateBoardForm, NEW_BOARD)
    const created = yield* call(createBoardRequest, listing.id, form)

    yield* put(submitCreateBoardSuccess(created))
    yield* put(resetBoardForm(NEW_BOARD))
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
  failAloud((message) => submitCreateBoardFailure({ message })),
)

/** The form closes itself. */
export const editBoardWorker = worker(
  'editBoardWorker',
  function* ({ payload: externalId }: ReturnType<typeof submitEditBoardRequest>) {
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
  failAloud((message, { payload: externalId }: ReturnType<typeof submitEditBoardRequest>) =>
    submitEditBoardFailure({ externalId, message }),
  ),
)

export const prefillBoardFormWorker = worker(
  'prefillBoardFormWorker',
  function* ({ payload: externalId }: ReturnType<typeof prefillBoardForm>) {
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
