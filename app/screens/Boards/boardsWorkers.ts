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
    // A link can open the boards without a session. There are none then.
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

/** The link to a board may contain an invitation, which is valid for that board only. */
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

/** Refetches the members. Errors are only reported, because the caller's own request has succeeded. */
export function* updateCollaborators(externalId: string) {
  try {
    const { collaborators, emails } = yield* call(fetchUserBoard, externalId)
    yield* put(changeCollaborators({ externalId, collaborators, emails }))
  } catch (error) {
    reportFailure('updateCollaboratorsWorker', error)
  }
}

/** Shows the board as soon as it has loaded, before its listings, which take longer. */
export const getBoardWorker = quietWorker(
  'getBoardWorker',
  function* ({ payload: { externalId } }: ReturnType<typeof getBoardRequest>) {
    const ssoId = (yield* select(ssoIdSelector)) ?? ''
    const found = yield* call(findUserBoard, externalId)
    if (!found) {
      yield* put(getBoardFailure({ externalId, message: '', isNotFound: true }))
      // The home screen may still link to the board.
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
      // The response may lack votes and comments that were added during the request. Then it is stale: refetch.
    } while (shown !== (yield* select(selectAttachedListings, externalId)))
    yield* put(getBoardSuccess({ externalId, attachedListings }))
    yield* verifyProjectInviteId(board.id ?? '')
  },
  (message, { payload }) => getBoardFailure({ ...payload, message }),
)

/** Compares the start of the day, so today counts as past. */
const isUpcoming = ({ activityDate: date }: BoardRecord) =>
  !date || new Date(date.year, date.month - 1, date.day) >= new Date()

/** For the home screen: the latest board whose date is in the future or not set. Null if it has no listings. */
export const getFirstBoardWorker = quietWorker('getFirstBoardRequest', function* () {
  const ssoId = (yield* select(ssoIdSelector)) ?? ''
  const boards = yield* call(fetchMyRecentBoards, ssoId)
  const board = boards.find(isUpcoming)
  const attached = board?.id ? yield* getAttachedListings(board.id, ssoId) : []
  const listings = attached.map(({ listing }) => listing)
  yield* put(getFirstBoardSuccess(board && listings.length ? { ...board, listings } : null))
})

/** Loads the user's saved listings, from which every heart takes its state. */
export const getSelectedBoardsWorker = quietWorker(
  'getSelectedBoardsWorker',
  function* ({ payload: listingId }: ReturnType<typeof getListingBoardsRequest>) {
    const ssoId = (yield* select(ssoIdSelector)) ?? ''
    let known: FavBoardAttachment[]
    let allFavBoards: FavBoardAttachment[]
    do {
      known = yield* select(selectAllFavBoards)
      allFavBoards = yield* call(fetchSelectedBoards, ssoId, listingId)
      // The response may lack listings that were saved during the request. Then it is stale: refetch.
    } while (known !== (yield* select(selectAllFavBoards)))
    yield* put(getListingBoardsSuccess({ allFavBoards }))
  },
  getListingBoardsFailure,
)
