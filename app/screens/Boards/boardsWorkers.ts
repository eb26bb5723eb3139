import { call, put, select } from 'typed-redux-saga'
import { TrackUserBoardsFetched } from 'app/analytics/boardEvents'
import { reportFailure } from 'app/analytics/reportFailure'
import {
  getAllBoardsFailure,
  getAllBoardsSuccess,
  getFirstBoardSuccess,
  getListingBoardsFailure,
  getListingBoardsSuccess,
  type getListingBoardsRequest,
} from 'app/records/boards/allBoardsSlice'
import {
  parseAttachedListings,
  type AttachedListingRecord,
  type FavBoardAttachment,
} from 'app/records/boards/boardAttachments'
import type { BoardRecord } from 'app/records/boards/boardRecord'
import {
  changeBoard,
  changeCollaborators,
  getBoardFailure,
  getBoardSuccess,
  type getBoardRequest,
} from 'app/records/boards/boardSlice'
import {
  selectAllFavBoards,
  selectAttachedListings,
  selectProjectInviteId,
} from 'app/records/boards/boardsSelectors'
import { changeProjectInvite } from 'app/records/boards/joinBoardSlice'
import { quietWorker } from 'app/services/state/worker'
import { ssoIdSelector } from 'app/session/userSelectors'
import {
  fetchBoardAttachments,
  fetchListingsBatch,
  fetchMyRecentBoards,
  fetchSelectedBoards,
  fetchUserBoard,
  fetchUserBoards,
  findUserBoard,
  verifyBoardInviteIdRequest,
} from './boardsRequests'
import { BoardsSectionSubject$ } from './BoardsSectionSubject'

export const getUserBoardsWorker = quietWorker(
  'getUserBoardsWorker',
  function* () {
    const ssoId = yield* select(ssoIdSelector)
    // Nobody has no boards; a link may lead here without a session.
    const boards = ssoId ? yield* call(fetchUserBoards, ssoId) : []
    TrackUserBoardsFetched(boards)
    yield* put(getAllBoardsSuccess(boards))
  },
  getAllBoardsFailure,
)

function* getAttachedListings(boardId: string, ssoId: string) {
  const attachments = yield* call(fetchBoardAttachments, boardId)
  if (!attachments.listingsIds.length) return []
  const listings = yield* call(fetchListingsBatch, attachments.listingsIds)
  return parseAttachedListings(listings, attachments, ssoId)
}

/** A board link may carry an invitation, which counts for its own board only. */
function* verifyProjectInviteId(boardId: string) {
  const inviteId = yield* select(selectProjectInviteId)
  if (inviteId === null) return
  try {
    const invite = yield* call(verifyBoardInviteIdRequest, inviteId, boardId)
    yield* put(changeProjectInvite({ ...invite, boardId }))
  } catch (error) {
    reportFailure('verifyProjectInviteIdWorker', error)
  }
}

/** Reads who is on the board now. What called it has succeeded already. */
export function* updateCollaborators(externalId: string) {
  try {
    const { collaborators, emails } = yield* call(fetchUserBoard, externalId)
    yield* put(changeCollaborators({ externalId, collaborators, emails }))
  } catch (error) {
    reportFailure('updateCollaboratorsWorker', error)
  }
}

/** The board shows before its listings, which take longer. */
export const getBoardWorker = quietWorker(
  'getBoardWorker',
  function* ({ payload: { externalId } }: ReturnType<typeof getBoardRequest>) {
    const ssoId = (yield* select(ssoIdSelector)) ?? ''
    const found = yield* call(findUserBoard, externalId)
    if (!found) {
      yield* put(getBoardFailure({ externalId, message: '', isGone: true }))
      // The home screen may still lead there.
      BoardsSectionSubject$.next()
      return
    }
    const { board, collaborators, emails } = found
    yield* put(changeBoard({ externalId, board }))
    yield* put(changeCollaborators({ externalId, collaborators, emails }))
    let shown: AttachedListingRecord[]
    let attachedListings: AttachedListingRecord[]
    do {
      shown = yield* select(selectAttachedListings, externalId)
      attachedListings = yield* getAttachedListings(board.id ?? '', ssoId)
      // What was voted or said meanwhile may be missing there.
    } while (shown !== (yield* select(selectAttachedListings, externalId)))
    yield* put(getBoardSuccess({ externalId, attachedListings }))
    yield* verifyProjectInviteId(board.id ?? '')
  },
  (message, { payload }) => getBoardFailure({ ...payload, message }),
)

/** A day counts as over from its own midnight on. */
const isAhead = ({ activityDate: date }: BoardRecord) =>
  !date || new Date(date.year, date.month - 1, date.day) >= new Date()

/** The home screen leads back to the latest board that still has its day before it, and listings. */
export const getFirstBoardWorker = quietWorker('getFirstBoardRequest', function* () {
  const ssoId = (yield* select(ssoIdSelector)) ?? ''
  const boards = yield* call(fetchMyRecentBoards, ssoId)
  const board = boards.find(isAhead)
  const attached = board?.id ? yield* getAttachedListings(board.id, ssoId) : []
  const listings = attached.map(({ listing }) => listing)
  yield* put(getFirstBoardSuccess(board && listings.length ? { ...board, listings } : null))
})

/** Every heart reads what this loads. */
export const getSelectedBoardsWorker = quietWorker(
  'getSelectedBoardsWorker',
  function* ({ payload: listingId }: ReturnType<typeof getListingBoardsRequest>) {
    const ssoId = (yield* select(ssoIdSelector)) ?? ''
    let known: FavBoardAttachment[]
    let allFavBoards: FavBoardAttachment[]
    do {
      known = yield* select(selectAllFavBoards)
      allFavBoards = yield* call(fetchSelectedBoards, ssoId, listingId)
      // What was saved meanwhile may be missing there.
    } while (known !== (yield* select(selectAllFavBoards)))
    yield* put(getListingBoardsSuccess({ allFavBoards }))
  },
  getListingBoardsFailure,
)
