import { call, put, race, select, take } from 'typed-redux-saga'
import { TrackBoardListingSaved } from 'app/analytics/boardEvents'
import { BottomSheetNames } from 'app/components/sheets/bottomSheetNames'
import { localized } from 'app/i18n/localized'
import { Navigate } from 'app/navigation/navigationService'
import { addOSTrigger, InAppTriggers } from 'app/screens/Account/push'
import { selectIsAuthorized } from 'app/screens/Auth/authSelectors'
import { worker } from 'app/services/state/worker'
import {
  getListingBoardsSuccess,
  resetBoardsActiveListing,
  submitListingInBoardsFailure,
  submitListingInBoardsSuccess,
  type undoChanges,
  updateSelectedListings,
  type changeListing,
  type SavedListing,
  type SavedListingChange,
} from './allBoardsSlice'
import {
  selectAllFavBoards,
  selectOpenBoardExternalId,
  selectBoardsActiveListing,
  selectBoardsOrigin,
  selectBoardsToBeModified,
} from './boardsSelectors'
import { BoardsSectionSubject$ } from './BoardsSectionSubject'
import { BoardsSheetSubject$ } from './BoardsSheetSubject'
import { getBoardRequest } from './boardSlice'
import { updateListingInBoardsRequest } from './boardsRequests'
import { boardChangeActionTypes, showListingInBoardsSuccessToast } from './boardToasts'
import { failAloud } from './failAloud'

/** A pressed heart opens the user's boards, for a signed-out user after the sign-up. */
export const changeListingWorker = worker(
  'changeListingWorker',
  function* ({ payload: { listing } }: ReturnType<typeof changeListing>) {
    if (!(yield* select(selectIsAuthorized))) {
      yield* call(Navigate, 'SignUpScreen')
      const { isGivenUp } = yield* race({
        isGivenUp: take(resetBoardsActiveListing),
        isSignedIn: take(getListingBoardsSuccess),
      })
      if (isGivenUp) return
      const saved = yield* select(selectAllFavBoards)
      if (!saved.length) {
        yield* call(Navigate, 'CreateBoardScreen')
        return
      }
    }
    yield* put(updateSelectedListings(listing))
    BoardsSheetSubject$.next({ id: BottomSheetNames.Boards, index: 0 })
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

/** The listings whose last change has no answer yet. */
const underWay = new Set<string>()

/** A change to a listing waits for the one before, and leaves out what that one has done already. */
function* selectChange(listingId: string) {
  const { addToBoards, removeFromBoards } = yield* select(selectBoardsToBeModified)
  if (!underWay.has(listingId)) return { addToBoards, removeFromBoards }
  while (underWay.has(listingId)) {
    yield* take([submitListingInBoardsSuccess, submitListingInBoardsFailure])
  }
  const saved = (yield* select(selectAllFavBoards)).filter((entry) => entry.listingId === listingId)
  const isSaved = ({ boardId }: { boardId: string | null }) =>
    saved.some((entry) => entry.boardId === boardId)
  return {
    addToBoards: addToBoards.filter((board) => !isSaved(board)),
    removeFromBoards: removeFromBoards.filter(isSaved),
  }
}

function* sendChange(change: Parameters<typeof updateListingInBoardsRequest>[0]) {
  underWay.add(change.listingId)
  try {
    return yield* call(updateListingInBoardsRequest, change)
  } finally {
    underWay.delete(change.listingId)
  }
}

/** Sends what the sheet's ticks have changed. */
export const updateListingInBoardsWorker = worker(
  'updateListingInBoardsWorker',
  function* () {
    const listing = yield* select(selectBoardsActiveListing)
    const origin = yield* select(selectBoardsOrigin)
    const listingId = listing?.id ?? ''
    const change = yield* selectChange(listingId)
    if (!change.addToBoards.length && !change.removeFromBoards.length) {
      yield* put(submitListingInBoardsSuccess(undefined))
      return
    }
    if (!listing) throw new Error('No listing to save')

    const changes = yield* sendChange({ ...change, listingId })
    if (!changes.length) throw new Error(localized('common.exceptions.something_went_wrong'))
    yield* put(submitListingInBoardsSuccess(changes))
    reportChange({ listingId, changes }, listing.imageId, origin)
    BoardsSectionSubject$.next()
  },
  failAloud(submitListingInBoardsFailure),
)

/** Sends the opposite of a change. */
export const undoWorker = worker(
  'updateListingInBoardsWorker',
  function* ({ payload: { listingId, changes } }: ReturnType<typeof undoChanges>) {
    const undone = yield* sendChange({
      addToBoards: changes.filter(({ removed }) => removed),
      removeFromBoards: changes.filter(({ added }) => added),
      listingId,
    })
    if (!undone.length) throw new Error(localized('common.exceptions.something_went_wrong'))
    yield* put(submitListingInBoardsSuccess(undone))
    const openBoard = yield* select(selectOpenBoardExternalId)
    if (openBoard) yield* put(getBoardRequest(openBoard))
  },
  failAloud(submitListingInBoardsFailure),
)
