import { call, put, race, select, take } from 'typed-redux-saga'
import { TrackBoardListingSaved } from 'app/analytics/boardEvents'
import { Navigate, visitSignIn } from 'app/navigation/navigationService'
import { addOSTrigger, InAppTriggers } from 'app/session/push'
import { selectIsAuthorized } from 'app/screens/Auth/authSelectors'
import { findNewKey } from 'app/services/forms/useNewKey'
import { storedSession } from 'app/services/session/session'
import { sendOnce } from 'app/services/server/sendOnce'
import { inTurn } from 'app/services/state/inTurn'
import { worker } from 'app/services/state/worker'
import { ssoIdSelector } from 'app/session/userSelectors'
import {
  getListingBoardsFailure,
  getListingBoardsRequest,
  getListingBoardsSuccess,
  resetBoardsActiveListing,
  submitListingInBoardsFailure,
  type undoChanges,
  updateSelectedListings,
  type changeListing,
  type SavedListing,
} from 'app/records/boards/allBoardsSlice'
import {
  type SavedListingChange,
  submitListingInBoardsSuccess,
} from 'app/records/boards/savedListingChange'
import {
  selectAllFavBoards,
  selectHeldBoardIds,
  selectBoardsActiveListing,
  selectBoardsOrigin,
  selectBoardsToBeModified,
} from 'app/records/boards/boardsSelectors'
import { BoardsSectionSubject$ } from './BoardsSectionSubject'
import { openBoardsSheet } from './BoardsSheetSubject'
import { getBoardRequest } from 'app/records/boards/boardSlice'
import { fetchSelectedBoards, updateListingInBoardsRequest } from './boardsRequests'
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
  inTurn(`boards of ${listingId}`, function* () {
    const ssoId = (yield* select(ssoIdSelector)) ?? ''
    if (addToBoards.length) yield* call(getSelectedBoardsWorker, getListingBoardsRequest())
    const saved = (yield* select(selectAllFavBoards)).filter(
      (entry) => entry.listingId === listingId,
    )
    const change = {
      listingId,
      addToBoards: addToBoards.filter(({ boardId }) => !isIn(saved, boardId)),
      removeFromBoards: saved.filter(({ boardId }) => isIn(removeFromBoards, boardId)),
    }
    const isDone = !change.addToBoards.length && !change.removeFromBoards.length
    const send = () => updateListingInBoardsRequest(change)
    const changes = isDone
      ? []
      : yield* call(() => sendOnce(send, () => findChanges(ssoId, change)))
    if (!isDone && !changes.length) throw new Error('Nothing was changed')
    yield* put(submitListingInBoardsSuccess(changes))
    return changes
  })

/** Sends what the sheet's ticks have changed. */
export const updateListingInBoardsWorker = worker(
  'updateListingInBoardsWorker',
  function* () {
    const listing = yield* select(selectBoardsActiveListing)
    const origin = yield* select(selectBoardsOrigin)
    const listingId = listing?.id ?? ''
    const change = yield* select(selectBoardsToBeModified)
    if (!change.addToBoards.length && !change.removeFromBoards.length) {
      yield* put(submitListingInBoardsSuccess(undefined))
      return
    }
    if (!listing) throw new Error('No listing to save')

    const changes = yield* sendChange({ ...change, listingId })
    if (!changes.length) return
    reportChange({ listingId, changes }, listing.imageId, origin)
    BoardsSectionSubject$.next()
  },
  submitListingInBoardsFailure,
)

/** Sends the opposite of a change. */
export const undoWorker = worker(
  'updateListingInBoardsWorker',
  function* ({ payload: { listingId, changes } }: ReturnType<typeof undoChanges>) {
    yield* sendChange({
      addToBoards: changes.filter(({ removed }) => removed),
      removeFromBoards: changes.filter(({ added }) => added),
      listingId,
    })
    for (const externalId of yield* select(selectHeldBoardIds)) {
      yield* put(getBoardRequest({ externalId }))
    }
  },
  submitListingInBoardsFailure,
)
