import { call, put, race, select, take } from 'typed-redux-saga'
import { TrackBoardListingSaved } from 'app/analytics/boardEvents'
import { reportFailure } from 'app/analytics/reportFailure'
import { BottomSheetNames } from 'app/components/sheets/bottomSheetNames'
import { Navigate } from 'app/navigation/navigationService'
import { addOSTrigger, InAppTriggers } from 'app/screens/Account/push'
import { selectIsAuthorized } from 'app/screens/Auth/authSelectors'
import { worker } from 'app/services/state/worker'
import {
  getListingBoardsSuccess,
  resetBoardsActiveListing,
  submitListingInBoardsFailure,
  submitListingInBoardsSuccess,
  undoChanges,
  updateSelectedListings,
  type changeListing,
  type SavedListingChange,
} from './allBoardsSlice'
import { BoardsSectionSubject$ } from './BoardsSectionSubject'
import {
  selectAllFavBoards,
  selectBoard,
  selectBoardsActiveListing,
  selectBoardsOrigin,
  selectBoardsToBeModified,
  selectInitiallySelectedBoardsByListing,
} from './boardsSelectors'
import { BoardsSheetSubject$ } from './BoardsSheetSubject'
import { getBoardRequest } from './boardSlice'
import { updateListingInBoardsRequest } from './boardsRequests'
import { boardChangeActionTypes, showListingInBoardsSuccessToast } from './boardToasts'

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

type Change = ReturnType<typeof selectBoardsToBeModified>

function reportChange(
  { addToBoards, removeFromBoards }: Change,
  listingId: string,
  origin: string | null,
) {
  const { Saved, Removed } = boardChangeActionTypes
  const track = (boards: Change['addToBoards'], actionType: string) => {
    const boardIds = boards.map(({ boardId }) => boardId)
    if (boardIds.length) TrackBoardListingSaved({ boardIds, listingId, origin, actionType })
  }
  track(addToBoards, Saved)
  track(removeFromBoards, Removed)
  if (addToBoards.length) addOSTrigger('action', InAppTriggers.SaveBoard)
}

function showChange({ addToBoards, removeFromBoards }: Change, listingImageId: string | null) {
  const { Saved, Removed, SavedAndRemoved } = boardChangeActionTypes
  const changed = [...addToBoards, ...removeFromBoards]
  const multiple = changed.length > 1
  if (addToBoards.length && removeFromBoards.length) {
    showListingInBoardsSuccessToast({ multiple, actionType: SavedAndRemoved, listingImageId })
  } else {
    const [{ boardId }] = changed
    const actionType = addToBoards.length ? Saved : Removed
    showListingInBoardsSuccessToast({ multiple, actionType, boardId, listingImageId })
  }
}

/** Sends what the sheet's ticks have changed, and takes it back when the user asks for it. */
export const updateListingInBoardsWorker = worker(
  'updateListingInBoardsWorker',
  function* () {
    const change = yield* select(selectBoardsToBeModified)
    const { addToBoards, removeFromBoards } = change
    if (!addToBoards.length && !removeFromBoards.length) {
      yield* put(submitListingInBoardsSuccess(undefined))
      return
    }
    const listing = yield* select(selectBoardsActiveListing)
    if (!listing) throw new Error('No listing to save')

    const results = yield* call(updateListingInBoardsRequest, {
      addToBoardsIds: addToBoards.map(({ boardId }) => boardId),
      removeFromBoardsIds: removeFromBoards.map(({ id }) => id),
      listingId: listing.id,
    })
    reportChange(change, listing.id, yield* select(selectBoardsOrigin))
    showChange(change, listing.imageId)
    BoardsSectionSubject$.next()
    yield* put(submitListingInBoardsSuccess(results))

    yield* take(undoChanges)
    try {
      yield* call(undoWorker, results, listing.id)
    } catch (error) {
      // The save itself has succeeded.
      reportFailure('updateListingInBoardsWorker', error)
    }
  },
  submitListingInBoardsFailure,
)

/** Sends the opposite of a change. */
function* undoWorker(results: SavedListingChange[], listingId: string) {
  const before = yield* select(selectInitiallySelectedBoardsByListing)
  const boardOf = (removedId: string | null) => {
    const entry = before.find(({ id }) => id === removedId)
    // Another listing is being saved by now, and its boards are none of this one's.
    if (!entry) throw new Error('The saved entry is no longer known')
    return entry.boardId
  }
  const undone = yield* call(updateListingInBoardsRequest, {
    addToBoardsIds: results.filter(({ removed }) => removed).map(({ id }) => boardOf(id)),
    removeFromBoardsIds: results.filter(({ added }) => added).map(({ id }) => id),
    listingId,
  })
  yield* put(submitListingInBoardsSuccess(undone))
  const board = yield* select(selectBoard)
  if (board?.externalId) yield* put(getBoardRequest(board.externalId))
}
