import type { Action } from '@reduxjs/toolkit'
import { call, cancel, delay, fork, put, race, select, take } from 'typed-redux-saga'
import { TrackBoardListingSaved } from 'app/analytics/boardEvents'
import { PRESET_DURATION } from 'app/components/toasts/toastPresets'
import { localized } from 'app/i18n/localized'
import { UserFacingError } from 'app/i18n/UserFacingError'
import { loadScreen } from 'app/navigation/lazyScreen'
import { Navigate, signInAndReturn, untilScreenIsLeft } from 'app/navigation/navigationService'
import { onAppActive } from 'app/platform/device/appState'
import {
  getListingBoardsFailure,
  getListingBoardsRequest,
  getListingBoardsSuccess,
  restoreListings,
  resetBoardsActiveListing,
  submitListingInBoardsFailure,
  markRemovalsSent,
  removeListings,
  setWaitingForSheet,
  type undoChanges,
  updateSelectedListings,
  type changeListing,
  type SavedListing,
} from 'app/records/boards/allBoardsSlice'
import { excludeById, type FavBoardAttachment } from 'app/records/boards/boardAttachments'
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
import { repeatAfterSignIn } from 'app/screens/Auth/repeatAfterSignIn'
import { findNewKey } from 'app/services/forms/useNewKey'
import { sendOnce } from 'app/services/server/sendOnce'
import { inQueue } from 'app/services/state/inQueue'
import { pollUntil } from 'app/services/state/pollUntil'
import { worker } from 'app/services/state/worker'
import { addOSTrigger, InAppTriggers } from 'app/session/push'
import { ssoIdSelector } from 'app/session/userSelectors'
import { fetchSelectedBoards, updateListingInBoardsRequest } from './boardsRequests'
import { BoardsSectionSubject$ } from './BoardsSectionSubject'
import { openBoardsSheet } from './BoardsSheetSubject'
import { getSelectedBoardsWorker } from './boardsWorkers'
import { boardChangeActionTypes, showListingInBoardsSuccessToast } from './boardToasts'

const savedListingsSettled = [getListingBoardsSuccess, getListingBoardsFailure]

/** Opens the sign-up, then waits until the saved listings have loaded or failed. Undefined if still signed out. */
function* signUp() {
  const { outcome, requested } = yield* race({
    outcome: take(savedListingsSettled),
    requested: call(function* () {
      if (!(yield* call(() => signInAndReturn('SignUpScreen')))) return undefined
      // The sign-up doesn't request them, nor do all screens with a heart.
      yield* put(getListingBoardsRequest())
      return yield* take(savedListingsSettled)
    }),
  })
  return outcome ?? requested
}

/** In milliseconds. If the sheet is there by then, a spinner would only flicker. */
const SPINNER_DELAY = 100

function* showSpinner(listingId: string) {
  yield* delay(SPINNER_DELAY)
  yield* put(setWaitingForSheet(listingId))
}

/**
 * In a browser, a heart can be tapped before the sheet has been fetched. It then shows a spinner, and everything else
 * stays usable. Returns false if the user has left the screen in the meantime.
 */
function* loadSheet(listingId: string) {
  const spinner = yield* fork(showSpinner, listingId)
  try {
    const { sheet } = yield* race({
      sheet: call(() => loadScreen('BoardsBottomSheet')),
      left: call(untilScreenIsLeft),
    })
    return Boolean(sheet)
  } finally {
    yield* cancel(spinner)
    yield* put(setWaitingForSheet(null))
  }
}

/** A tap on a heart opens the sheet with the user's boards. Signed-out users sign up first. */
export const changeListingWorker = worker(
  'changeListingWorker',
  function* ({ payload: { listing } }: ReturnType<typeof changeListing>) {
    if (!(yield* select(selectIsAuthorized))) {
      const outcome = yield* call(signUp)
      if (!outcome) {
        yield* put(resetBoardsActiveListing())
        return
      }
      const saved = yield* select(selectAllFavBoards)
      if (!saved.length && getListingBoardsSuccess.match(outcome)) {
        const form = yield* select(findNewKey, 'newBoard', '')
        Navigate('CreateBoardScreen', { listingId: listing.id, form })
        return
      }
    }
    // Not `yield* loadSheet(…)`: cancelled there, this worker would go on after the `finally`.
    if (!(yield* call(loadSheet, listing.id))) return
    yield* put(updateSelectedListings(listing))
    openBoardsSheet()
  },
)

/** Tracks a change and shows its toast. Boards to which the server hasn't added the listing are left out. */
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

const includesBoard = (boards: { boardId: string | null }[], boardId: string | null) =>
  boards.some((board) => board.boardId === boardId)

type Change = Parameters<typeof updateListingInBoardsRequest>[0]

const isNewer = ({ created }: FavBoardAttachment, { removedAt = Infinity }: SavedListingChange) =>
  Date.parse(created ?? '') > removedAt

/** What these removals delete: nothing that another member has saved after the user's press. */
const findAttachmentsToRemove = (saved: FavBoardAttachment[], removals: SavedListingChange[]) =>
  saved.filter((entry) =>
    removals.some(
      (removal) =>
        removal.id === entry.id || (removal.boardId === entry.boardId && !isNewer(entry, removal)),
    ),
  )

const fetchBoardsOf = async (listingId: string, ssoId: string) =>
  (await fetchSelectedBoards(ssoId, listingId)).filter((entry) => entry.listingId === listingId)

/** After a lost response: the parts of the change that have taken effect. False if there are none. */
async function findChanges(ssoId: string, { listingId, addToBoards, removeFromBoards }: Change) {
  const saved = await fetchBoardsOf(listingId, ssoId)
  const changes: SavedListingChange[] = [
    ...saved
      .filter(({ boardId }) => includesBoard(addToBoards, boardId))
      .map((entry) => ({ ...entry, added: true })),
    ...removeFromBoards
      .filter(({ boardId }) => !includesBoard(saved, boardId))
      .map(({ id = null, boardId }) => ({ id, boardId, listingId, removed: true })),
  ]
  return changes.length > 0 && changes
}

const submitChange = (ssoId: string, change: Change) =>
  sendOnce(
    () => updateListingInBoardsRequest(change),
    () => findChanges(ssoId, change),
  )

/**
 * For boards on which the server hasn't found the known attachment: another member has taken the listing off. If they
 * have saved it again since, it has a new attachment, which the app doesn't know yet. It is deleted, too, but stays if
 * it is newer than the removal. Returns what has changed.
 */
function* removeNewAttachments(ssoId: string, listingId: string, removals: SavedListingChange[]) {
  const changes: SavedListingChange[] = []
  const areGone = yield* pollUntil({ every: 1000, times: 3 }, function* () {
    const saved = (yield* call(fetchBoardsOf, listingId, ssoId)).filter(({ boardId }) =>
      includesBoard(removals, boardId),
    )
    const removeFromBoards = findAttachmentsToRemove(saved, removals)
    const newer = excludeById(removeFromBoards, saved)
    changes.push(...newer.map((entry) => ({ ...entry, added: true })))
    if (!removeFromBoards.length) return true
    const sent = yield* call(submitChange, ssoId, { listingId, addToBoards: [], removeFromBoards })
    changes.push(...sent)
    return sent.length === removeFromBoards.length
  })
  if (!areGone) throw new Error('The listing is still on the board')
  return changes
}

/**
 * Changes to one listing run in a queue. Each skips what is already done, by an earlier change or by another member
 * of the board. A listing must not be attached to a board twice: deleting one attachment deletes its comments.
 */
const sendChange = ({ listingId, addToBoards, removeFromBoards }: Change) =>
  inQueue(`boards of ${listingId}`, function* () {
    const ssoId = (yield* select(ssoIdSelector)) ?? ''
    const pendingRemovals = (yield* select(selectPendingRemovals)).filter(
      (entry) => entry.listingId === listingId,
    )
    // The server hasn't deleted pending removals yet, so showing these listings again is enough.
    const restored = pendingRemovals.filter(({ boardId }) => includesBoard(addToBoards, boardId))
    yield* put(restoreListings(restored))
    const missing = addToBoards.filter(({ boardId }) => !includesBoard(restored, boardId))
    if (missing.length) yield* call(getSelectedBoardsWorker, getListingBoardsRequest())
    const saved = (yield* select(selectAllFavBoards)).filter(
      (entry) => entry.listingId === listingId,
    )
    // Skips removals that the user has undone since.
    const removals = pendingRemovals.filter(({ boardId }) =>
      includesBoard(removeFromBoards, boardId),
    )
    const change = {
      listingId,
      addToBoards: missing.filter(({ boardId }) => !includesBoard(saved, boardId)),
      removeFromBoards: findAttachmentsToRemove(saved, removals),
    }
    const isDone = !change.addToBoards.length && !change.removeFromBoards.length
    try {
      const sent = isDone ? [] : yield* call(submitChange, ssoId, change)
      const deleted = sent.filter(({ removed }) => removed)
      const notFound = removals.filter(
        ({ boardId }) =>
          includesBoard(change.removeFromBoards, boardId) && !includesBoard(deleted, boardId),
      )
      if (notFound.length) {
        // Now, because what follows may fail, and these changes have taken effect all the same.
        yield* put(submitListingInBoardsSuccess(sent))
        sent.push(...(yield* removeNewAttachments(ssoId, listingId, notFound)))
      }
      // The server adds nothing to a board that has been deleted elsewhere.
      if (!isDone && !sent.length && !removals.length)
        throw new UserFacingError(localized('screens.board.gone'))
      // Includes attachments that another member has deleted first.
      const removed = [...removals, ...excludeById(removals, change.removeFromBoards)]
      const changes = [
        ...restored.map(({ removed: _, ...entry }) => ({ ...entry, added: true })),
        ...removed.map(({ id, boardId }) => ({ id, boardId, listingId, removed: true })),
        ...excludeById(removed, sent),
      ]
      yield* put(submitListingInBoardsSuccess(changes))
      return changes
    } finally {
      // Rolls back the optimistic removal, if the server still has the listing on the board.
      yield* put(restoreListings(removals))
    }
  })

/** Sends the board's pending removals and waits for them. Runs before other people get to see the board. */
export function* flushBoardRemovals(boardId: string) {
  yield* put(flushRemovals(boardId))
  while (includesBoard(yield* select(selectPendingRemovals), boardId)) yield* take(restoreListings)
}

/** A board's cover is the picture of its first listing, which may have changed. */
function* refetchBoards() {
  for (const externalId of yield* select(selectLoadedBoardIds)) {
    yield* put(getBoardRequest({ externalId }))
  }
  BoardsSectionSubject$.next()
}

/** By then the toast with "Undo" has closed. */
const UNDO_TIME = PRESET_DURATION + 1000

function* waitForBackground() {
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
 * Saves what the user has ticked and unticked in the sheet. Removals are optimistic, with "Undo": the listing
 * disappears from the board at once, but the request waits until the toast has closed, because it also deletes the
 * comments of other members. It is sent earlier if the user leaves the app, signs out, or lets others see the board:
 * the toast then loses its "Undo".
 */
export const updateListingInBoardsWorker = worker(
  'updateListingInBoardsWorker',
  function* () {
    const listing = yield* select(selectBoardsActiveListing)
    const origin = yield* select(selectBoardsOrigin)
    const listingId = listing?.id ?? ''
    const removedAt = Date.now()
    const { addToBoards, removeFromBoards } = yield* select(selectBoardsToBeModified)
    if (!addToBoards.length && !removeFromBoards.length) {
      yield* put(submitListingInBoardsSuccess(undefined))
      return
    }
    if (!listing) throw new Error('No listing to save')

    const added = yield* repeatAfterSignIn(() =>
      sendChange({ listingId, addToBoards, removeFromBoards: [] }),
    )
    const removed = (yield* select(selectAllFavBoards))
      .filter(
        (entry) => entry.listingId === listingId && includesBoard(removeFromBoards, entry.boardId),
      )
      .map(({ id, boardId }) => ({ id, boardId, listingId, removed: true, removedAt }))
    yield* put(removeListings(removed))
    const changes = [...added, ...removed]
    if (!changes.length) return
    reportChange({ listingId, changes }, listing.imageId, origin)
    if (added.length) BoardsSectionSubject$.next()

    if (!removed.length) return
    const isFlush = (action: Action) =>
      flushRemovals.match(action) && includesBoard(removed, action.payload)
    yield* race([delay(UNDO_TIME), call(waitForBackground), take(logoutRequest), take(isFlush)])
    // If the user has saved the listing again and removed it again, that removal has its own delay.
    const pendingRemovals = yield* select(selectPendingRemovals)
    const stillPending = removed.filter((entry) => pendingRemovals.includes(entry))
    if (!stillPending.length) return
    yield* repeatAfterSignIn(function* () {
      // A request that the end of the session has refused shows them again.
      yield* put(removeListings(stillPending))
      yield* put(markRemovalsSent(stillPending))
      return yield* sendChange({ listingId, addToBoards: [], removeFromBoards: stillPending })
    })
    yield* refetchBoards()
  },
  submitListingInBoardsFailure,
)

/** Reverts a change, after a tap on "Undo". */
export const undoWorker = worker(
  'updateListingInBoardsWorker',
  function* ({ payload: { listingId, changes } }: ReturnType<typeof undoChanges>) {
    const removedAt = Date.now()
    const added = changes
      .filter((change) => change.added)
      .map((change) => ({ ...change, removedAt }))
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
