import { all, call, cancelled, put, select, type SagaGenerator } from 'typed-redux-saga'
import { array } from 'app/basics/schema'
import { getProfileTransactWorker } from 'app/screens/Account/profileWorkers'
import { fetchMyRecentBoards } from 'app/screens/Boards/boardsRequests'
import { apiClients } from 'app/services/server/apiClients'
import { parseResponse } from 'app/services/server/parseResponse'
import { path } from 'app/services/server/path'
import { reportServerFailure } from 'app/services/server/reportServerFailure'
import { ssoIdSelector } from 'app/session/userSelectors'
import { selectNudges } from './landingSelectors'
import {
  getNudgesSuccess,
  setIsNudgesLoading,
  type getNudges,
  type refreshNudges,
} from './landingSlice'
import { convertReviewDto, type Nudges } from './nudgeRecords'
import { fetchBookings, fetchMyMiCImages, fetchUpcomingBookings, today } from './nudgeRequests'
import { NudgeType, NudgeTypePriority, validateSection } from './nudgeRules'

/** The user's reviews that are still to be written. */
const getReviewsApi = (userId: string) =>
  parseResponse(
    array(convertReviewDto),
    apiClients.corvantiaAuthApi.get(path`/v1/reviews/user/${userId}/current`),
  )

/** Loads the records for some of the prompts, each in the form that `validateSection` takes. */
type Source = { location: string; load: (userId: string) => SagaGenerator<Nudges[]> }

const upcomingBookings: Source = {
  location: 'landing/getUpcomingBookingsNudge',
  *load() {
    const [unpaid, upcoming] = yield* all([
      // The balance is still owed after the event.
      call(fetchBookings, { limit: 10, obj_state: 'SETTLE_BALANCE_REQUIRED' }),
      call(fetchUpcomingBookings, { limit: 10, obj_state: 'ACTIVE' }),
    ])
    return [...unpaid, ...upcoming].map((upcomingBooking) => ({ upcomingBooking }))
  },
}

const reviews: Source = {
  location: 'landing/getReviewsNudge',
  *load(userId) {
    const isBlockedByReview = yield* call(getProfileTransactWorker, false)
    if (isBlockedByReview === undefined) return [yield* select(selectNudges)]
    if (!isBlockedByReview) return []
    const { data } = yield* call(getReviewsApi, userId)
    return data.map((review) => ({ review }))
  },
}

const offers: Source = {
  location: 'landing/getRequestedBookingsNudge',
  *load() {
    const query = { limit: 5, starts_after: today(), obj_state: 'OFFER_SUBMITTED' }
    const bookings = yield* call(fetchBookings, query)
    return bookings.map((requestedBooking) => ({ requestedBooking }))
  },
}

const boards: Source = {
  location: 'landing/getBoardsNudge',
  *load(userId) {
    const found = yield* call(fetchMyRecentBoards, userId, 30)
    return found.map((board) => ({ board }))
  },
}

const ownPhotos: Source = {
  location: 'landing/getFeaturedImage',
  *load() {
    const photos = yield* call(fetchMyMiCImages)
    return photos.map((mic) => ({ mic }))
  },
}

/** The source of each prompt's records. The last search is stored on the phone. */
const nudgeDataSources: Partial<Record<NudgeType, Source>> = {
  [NudgeType.OUTSTANDING_BALANCE]: upcomingBookings,
  [NudgeType.DAY_OF_BOOKING]: upcomingBookings,
  [NudgeType.INVITE]: upcomingBookings,
  [NudgeType.BOOKING_COMING_UP]: upcomingBookings,
  [NudgeType.POST_BOOKING]: reviews,
  [NudgeType.INVITE_TO_BOOK]: offers,
  [NudgeType.BOARDS]: boards,
  [NudgeType.MIC]: ownPhotos,
}

/** If the load fails, the record that is shown already stays. */
function* loadFrom({ location, load }: Source, userId: string) {
  try {
    return yield* call(load, userId)
  } catch (error) {
    reportServerFailure(location, error)
    return [yield* select(selectNudges)]
  }
}

/** Checks the prompts by priority, and stops at the first one that is valid for one of its records. */
export function* getNudgesWorker({ payload }: ReturnType<typeof getNudges | typeof refreshNudges>) {
  const userId = yield* select(ssoIdSelector)
  const loaded = new Map<Source, Nudges[]>()
  try {
    const start = Math.max(
      0,
      NudgeTypePriority.findIndex((type) => type === payload),
    )
    for (const type of NudgeTypePriority.slice(start)) {
      const source = nudgeDataSources[type]
      if (!source) continue
      const items = loaded.get(source) ?? (yield* call(loadFrom, source, userId ?? ''))
      loaded.set(source, items)
      const nudges = items.find((item) => validateSection(type, item, userId ?? ''))
      if (nudges) {
        yield* put(getNudgesSuccess(nudges))
        return
      }
      // The check for reviews has found that nobody is signed in: the server would reject the remaining requests.
      if (source === reviews && !userId) return
    }
    // The last record is no longer valid, such as a cancelled booking.
    yield* put(getNudgesSuccess({}))
  } catch (error) {
    reportServerFailure('landing/getNudgesWorker', error)
  } finally {
    if (!(yield* cancelled())) yield* put(setIsNudgesLoading(false))
  }
}
