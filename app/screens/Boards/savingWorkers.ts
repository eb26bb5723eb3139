import type { Action } from '@reduxjs/toolkit'
import { call, delay, put, race, select, take } from 'typed-redux-saga'
import { TrackBoardListingSaved } from 'app/analytics/boardEvents'
import { PRESET_DURATION } from 'app/components/toasts/toastPresets'
import { Navigate, visitSignIn } from 'app/navigation/navigationService'
import { onAppActive } from 'app/platform/device/appState'
import {
  getListingBoardsFailure,
  getListingBoardsRequest,
  getListingBoardsSuccess,
  restoreListings,
  resetBoardsActiveListing,
  submitListingInBoardsFailure,
  removeListings,
  type undoChanges,
  updateSelectedListings,
  type changeListing,
  type SavedListing,
} from 'app/records/boards/allBoardsSlice'
import { getBoardRequest } from 'app/records/boards/boardSlice'
import {
  selectAllFavBoards,
  selectLoadedBoardIds,
  selectBoardsActiveListing,
  selectBoardsOrigin,
  selectBoardsToBeModified,
  selectPendingRemovals,
} from 'app/records/boards/boardsSelectors'
import {
  type SavedListingChange,
  flushRemovals,
  submitListingInBoardsSuccess,
} from 'app/records/boards/savedListingChange'
import { selectIsAuthorized } from 'app/screens/Auth/authSelectors'
import { logoutRequest } from 'app/screens/Auth/authSlice'
import { findNewKey } from 'app/services/forms/useNewKey'
import { sendOnce } from 'app/services/server/sendOnce'
import { storedSession } from 'app/services/session/session'
import { inQueue } from 'app/services/state/inQueue'
import { worker } from 'app/services/state/worker'
import { addOSTrigger, InAppTriggers } from 'app/session/push'
import { ssoIdSelector } from 'app/session/userSelectors'
import { fetchSelectedBoards, updateListingInBoardsRequest } from './boardsRequests'
import { BoardsSectionSubject$ } from './BoardsSectionSubject'
import { openBoardsSheet } from './BoardsSheetSubject'
import { getSelectedBoardsWorker } from './boardsWorkers'
import { boardChangeActionTypes, showListingInBoardsSuccessToast } from './boardToasts'

const savedListingsAsked = [getListingBoardsSuccess, getListingBoardsFailure]

/** What came of asking for the saved listings of whoever has signed up; nothing when nobody has. */
function* signUp() {
  const { answer, late } = yield* race({
    answer: take(savedListingsAsked),
    late: call(function* () {
      yield* call(() => visitSignIn('SignUpScreen'))
      const { ssoid } = yield* call(storedSession)
      if (!ssoid) return undefined
      // Not every screen with a heart asks for them, and a sign-up doesn't.
      yield* put(getListingBoardsRequest())
      return yield* take(savedListingsAsked)
    }),
  })
  return answer ?? late
}

/** A pressed heart opens the user's boards, for a signed-out user after the sign-up. */
export const changeListingWorker = worker(
  'changeListingWorker',
  function* ({ payload: { listing } }: ReturnType<typeof changeListing>) {
    if (!(yield* select(selectIsAuthorized))) {
      const answer = yield* call(signUp)
      if (!answer) {
        yield* put(resetBoardsActiveListing())
        return
      }
      const saved = yield* select(selectAllFavBoards)
      if (!saved.length && getListingBoardsSuccess.match(answer)) {
        const form = yield* select(findNewKey, 'newBoard', '')
        Navigate('CreateBoardScreen', { listingId: listing.id, form })
        return
      }
    }
    yield* put(updateSelectedListings(listing))
    openBoardsSheet()
  },
)

/** What came of a change is told by the server's answer, which may refuse a part of it. */
function reportChange(
  { listingId, changes }: SavedListing,
  listingImageId: string | null,
  origin: string | null,
) {
  const { Saved, Removed, SavedAndRemoved } = boardChangeActionTypes
  const added = changes.filter((change) => change.added)
  const removed = changes.filter((change) => change.removed)
  const track = (boards: SavedListingChange[], actionType: string) => {
    const boardIds = boards.map(({ boardId }) => boardId)
    if (boardIds.length) TrackBoardListingSaved({ boardIds, listingId, origin, actionType })
  }
  track(added, Saved)
  track(removed, Removed)
  if (added.length) addOSTrigger('action', InAppTriggers.SaveBoard)

  const single = added.length ? Saved : Removed
  showListingInBoardsSuccessToast({
    multiple: changes.length > 1,
    actionType: added.length && removed.length ? SavedAndRemoved : single,
    boardId: changes[0].boardId,
    listingImageId,
    saved: { listingId, changes },
  })
}

const isIn = (boards: { boardId: string | null }[], boardId: string | null) =>
  boards.some((board) => board.boardId === boardId)

type Change = Parameters<typeof updateListingInBoardsRequest>[0]

/** What has been done of a change whose answer was lost. */
async function findChanges(ssoId: string, { listingId, addToBoards, removeFromBoards }: Change) {
  const saved = await fetchSelectedBoards(ssoId, listingId)
  const changes: SavedListingChange[] = [
    ...saved
      .filter((entry) => entry.listingId === listingId && isIn(addToBoards, entry.boardId))
      .map((entry) => ({ ...entry, added: true })),
    ...removeFromBoards
      .filter(({ id }) => !saved.some((entry) => entry.id === id))
      .map(({ id = null, boardId }) => ({ id, boardId, listingId, removed: true })),
  ]
  return changes.length > 0 && changes
}

/**
 * A change to a listing waits for the one before, and leaves out what is done already, by that one or by
 * another member of the board. A listing that hangs there twice would lose what was said about it.
 */
const sendChange = ({ listingId, addToBoards, removeFromBoards }: Change) =>
  inQueue(`boards of ${listingId}`, function* () {
    const ssoId = (yield* select(ssoIdSelector)) ?? ''
    const takenOff = (yield* select(selectPendingRemovals)).filter(
      (entry) => entry.listingId === listingId,
    )
    // What was taken off a moment ago still hangs there.
    const back = takenOff.filter(({ boardId }) => isIn(addToBoards, boardId))
    yield* put(restoreListings(back))
    const missing = addToBoards.filter(({ boardId }) => !isIn(back, boardId))
    if (missing.length) yield* call(getSelectedBoardsWorker, getListingBoardsRequest())
    const saved = (yield* select(selectAllFavBoards)).filter(
      (entry) => entry.listingId === listingId,
    )
    // Unless it has been put back since.
    const leaving = takenOff.filter(({ boardId }) => isIn(removeFromBoards, boardId))
    const change = {
      listingId,
      addToBoards: missing.filter(({ boardId }) => !isIn(saved, boardId)),
      removeFromBoards: saved.filter(({ boardId }) => isIn(leaving, boardId)),
    }
    // Another device may have been quicker.
    const gone = leaving.filter(({ id }) => !saved.some((entry) => entry.id === id))
    const isDone = !change.addToBoards.length && !change.removeFromBoards.length
    const send = () => updateListingInBoardsRequest(change)
    try {
      const sent = isDone ? [] : yield* call(() => sendOnce(send, () => findChanges(ssoId, change)))
      if (!isDone && !sent.length) throw new Error('Nothing was changed')
      const changes = [
        ...back.map(({ removed: _, ...entry }) => ({ ...entry, added: true })),
        ...gone.map(({ added: _, ...entry }) => ({ ...entry, removed: true })),
        ...sent,
      ]
      yield* put(submitListingInBoardsSuccess(changes))
      return changes
    } finally {
      // Whatever the server has kept is shown again.
      yield* put(restoreListings(leaving))
    }
  })

/** For what lets others see a board: waits until it is on the server as its user sees it. */
export function* settleBoard(boardId: string) {
  yield* put(flushRemovals(boardId))
  while (isIn(yield* select(selectPendingRemovals), boardId)) yield* take(restoreListings)
}

/** Another space may be the first one of a board now, whose picture is also that of the board and of its links. */
function* refetchBoards() {
  for (const externalId of yield* select(selectLoadedBoardIds)) {
    yield* put(getBoardRequest({ externalId }))
  }
  BoardsSectionSubject$.next()
}

/** The toast with "Undo" is gone by then. */
const UNDO_TIME = PRESET_DURATION + 1000

function* leaveApp() {
  let stop = () => {}
  try {
    yield* call(
      () =>
        new Promise<void>((resolve) => {
          stop = onAppActive((isActive) => void (isActive || resolve()))
        }),
    )
  } finally {
    stop()
  }
}

/**
 * Sends what the sheet's ticks have changed. What is taken off a board is out of sight at once, but stays there as
 * long as that can be undone: what others have said about it would go with it.
 */
export const updateListingInBoardsWorker = worker(
  'updateListingInBoardsWorker',
  function* () {
    const listing = yield* select(selectBoardsActiveListing)
    const origin = yield* select(selectBoardsOrigin)
    const listingId = listing?.id ?? ''
    const { addToBoards, removeFromBoards } = yield* select(selectBoardsToBeModified)
    if (!addToBoards.length && !removeFromBoards.length) {
      yield* put(submitListingInBoardsSuccess(undefined))
      return
    }
    if (!listing) throw new Error('No listing to save')

    const added = yield* sendChange({ listingId, addToBoards, removeFromBoards: [] })
    const removed = (yield* select(selectAllFavBoards))
      .filter((entry) => entry.listingId === listingId && isIn(removeFromBoards, entry.boardId))
      .map(({ id, boardId }) => ({ id, boardId, listingId, removed: true }))
    yield* put(removeListings(removed))
    const changes = [...added, ...removed]
    if (!changes.length) return
    reportChange({ listingId, changes }, listing.imageId, origin)
    if (added.length) BoardsSectionSubject$.next()

    if (!removed.length) return
    const isAwaited = (action: Action) =>
      flushRemovals.match(action) && isIn(removed, action.payload)
    yield* race([delay(UNDO_TIME), call(leaveApp), take(logoutRequest), take(isAwaited)])
    // A listing that was put back and taken off again waits anew.
    const takenOff = yield* select(selectPendingRemovals)
    const due = removed.filter((entry) => takenOff.includes(entry))
    if (!due.length) return
    yield* sendChange({ listingId, addToBoards: [], removeFromBoards: due })
    yield* refetchBoards()
  },
  submitListingInBoardsFailure,
)

/** Takes a change back. */
export const undoWorker = worker(
  'updateListingInBoardsWorker',
  function* ({ payload: { listingId, changes } }: ReturnType<typeof undoChanges>) {
    const added = changes.filter((change) => change.added)
    yield* put(removeListings(added))
    yield* sendChange({
      addToBoards: changes.filter(({ removed }) => removed),
      removeFromBoards: added,
      listingId,
    })
    yield* refetchBoards()
  },
  submitListingInBoardsFailure,
)
