import { call, put, select } from 'typed-redux-saga'
import { TrackUserBoardsFetched } from 'app/analytics/boardEvents'
import { worker } from 'app/services/worker'
import { ssoIdSelector } from 'app/store/userSelectors'
import {
  getAllBoardsFailure,
  getAllBoardsSuccess,
  getFirstBoardSuccess,
  getListingBoardsFailure,
  getListingBoardsSuccess,
  type getListingBoardsRequest,
} from './allBoardsSlice'
import { parseAttachedListings, type AttachedListingRecord } from './boardAttachments'
import type { BoardRecord } from './boardRecord'
import {
  fetchBoardAttachments,
  fetchListingsBatch,
  fetchMyRecentBoards,
  fetchSelectedBoards,
  fetchUserBoards,
} from './boardsRequests'

export const getUserBoardsWorker = worker(
  'getUserBoardsWorker',
  function* () {
    const boards = yield* call(fetchUserBoards, (yield* select(ssoIdSelector)) ?? '')
    TrackUserBoardsFetched(boards)
    yield* put(getAllBoardsSuccess(boards))
  },
  getAllBoardsFailure,
)

/** A day counts as over from its own midnight on. */
const isAhead = ({ activityDate: date }: BoardRecord) =>
  !date || new Date(date.year, date.month - 1, date.day) >= new Date()

/** The home screen leads back to the latest board that still has its day before it. */
export const getFirstBoardWorker = worker('getFirstBoardRequest', function* () {
  const ssoId = (yield* select(ssoIdSelector)) ?? ''
  const boards = yield* call(fetchMyRecentBoards, ssoId)
  const board = boards.find(isAhead)
  if (!board?.id) return
  const attachments = yield* call(fetchBoardAttachments, board.id)
  if (!attachments.listingsIds.length) return

  let attached: AttachedListingRecord[] = []
  try {
    const listings = yield* call(fetchListingsBatch, attachments.listingsIds)
    attached = parseAttachedListings(listings, attachments, ssoId)
  } catch {
    // The request has reported it. The board then shows without pictures.
  }
  yield* put(getFirstBoardSuccess({ ...board, listings: attached.map(({ listing }) => listing) }))
})

/** Every heart reads what this loads. */
export const getSelectedBoardsWorker = worker(
  'getSelectedBoardsWorker',
  function* ({ payload: listingId }: ReturnType<typeof getListingBoardsRequest>) {
    const ssoId = (yield* select(ssoIdSelector)) ?? ''
    const allFavBoards = yield* call(fetchSelectedBoards, ssoId, listingId)
    yield* put(getListingBoardsSuccess({ allFavBoards }))
  },
  getListingBoardsFailure,
)
