import { call, put, select } from 'typed-redux-saga'
import {
  TrackBoardCreated,
  TrackBoardDescriptionAdded,
  TrackBoardDescriptionEdited,
  TrackBoardListingSaved,
} from 'app/analytics/boardEvents'
import { CurrentRoute, GoBack } from 'app/navigation/navigationService'
import { addOSTrigger, InAppTriggers } from 'app/session/push'
import { worker } from 'app/services/state/worker'
import { selectUserEmail } from 'app/session/profileSelectors'
import { BoardCreatedSubject$ } from './BoardCreatedSubject'
import { createBoardRequest, editBoardRequest } from './boardChangeRequests'
import {
  selectCreateBoardForm,
  selectFormBoard,
  selectModifiedBoardValues,
} from './boardFormSelectors'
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
} from 'app/records/boards/boardFormSlice'
import { selectBoardsActiveListing, selectBoardsOrigin } from 'app/records/boards/boardsSelectors'
import { failAloud } from './failAloud'

export const createBoardWorker = worker(
  'createBoardWorker',
  function* () {
    const listing = yield* select(selectBoardsActiveListing)
    if (!listing) throw new Error('No listing to save')
    const origin = yield* select(selectBoardsOrigin)
    const email = yield* select(selectUserEmail)
    const form = yield* select(selectCreateBoardForm)
    const created = yield* call(createBoardRequest, listing.id, form)

    yield* put(submitCreateBoardSuccess(created))
    yield* put(resetBoardForm())
    BoardCreatedSubject$.next()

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
  failAloud(submitCreateBoardFailure),
)

/** Whoever has left the form while it was being saved stays where they are. */
function leaveForm() {
  if (CurrentRoute() === 'EditBoardScreen') GoBack()
}

export const editBoardWorker = worker(
  'editBoardWorker',
  function* () {
    const board = yield* select(selectFormBoard)
    const changes = yield* select(selectModifiedBoardValues)
    if (!board?.id || !Object.keys(changes).length) {
      yield* put(submitEditBoardFailure(''))
      leaveForm()
      return
    }
    const saved = yield* call(editBoardRequest, board.id, changes)
    yield* put(submitEditBoardSuccess(saved))
    yield* put(resetBoardForm())
    leaveForm()

    const { length } = saved.description
    if (!board.description && length) TrackBoardDescriptionAdded(saved, length)
    if (changes.description !== undefined) TrackBoardDescriptionEdited(saved, length)
  },
  // The form stays open with what the user has typed.
  failAloud(submitEditBoardFailure),
)

export const prefillBoardFormWorker = worker('prefillBoardFormWorker', function* () {
  const board = yield* select(selectFormBoard)
  if (!board) throw new Error('No board to change')
  yield* put(changeBoardName(board.name))
  yield* put(changeBoardActivity(board.activity))
  yield* put(changeBoardActivityDate(board.activityDate))
  yield* put(changeBoardDescription(board.description))
  yield* put(changeBoardIsNotificationsEnabled(board.isNotificationsEnabled))
  yield* put(changeBoardLocation(board.location))
})
