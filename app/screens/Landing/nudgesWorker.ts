import { call, put, select } from 'typed-redux-saga'
import { reportFailure } from 'app/analytics/reportFailure'
import { getProfileTransactWorker } from 'app/screens/Account/profileWorkers'
import { fetchMyRecentBoards } from 'app/screens/Boards/boardsRequests'
import { apiClients } from 'app/services/server/apiClients'
import { stringifyError } from 'app/services/server/corvantiaApi'
import { path } from 'app/services/server/path'
import { shapedAnswer } from 'app/services/server/shapedAnswer'
import { list } from 'app/services/values/shape'
import { ssoIdSelector } from 'app/session/userSelectors'
import { getNudgesSuccess, setIsNudgesLoading, type getNudges } from './landingSlice'
import { convertReviewDto, type Nudges } from './nudgeRecords'
import { fetchBookings, fetchMyMiCImages, fetchUpcomingBookings, today } from './nudgeRequests'
import { NudgeType, NudgeTypePriority, validateSection } from './nudgeRules'

/** The user's reviews that are still to be written. */
const getReviewsApi = (userId: string) =>
  shapedAnswer(
    list(convertReviewDto),
    apiClients.corvantiaAuthApi.get(path`/v1/reviews/user/${userId}/current`),
  )

function* loadReviews(userId: string) {
  const isBlockedByReview = yield* call(getProfileTransactWorker, false)
  if (!isBlockedByReview) return []
  const { data } = yield* call(getReviewsApi, userId)
  return data
}

const loadUpcomingBookings = () => fetchUpcomingBookings({ limit: 10, obj_state: 'ACTIVE' })
const loadOffers = () =>
  fetchBookings({ limit: 5, starts_after: today(), obj_state: 'OFFER_SUBMITTED' })

const upcomingBookings = {
  key: 'upcomingBooking',
  location: 'landing/getUpcomingBookingsNudge',
  load: loadUpcomingBookings,
} as const

type Source = {
  key: keyof Nudges
  location: string
  load: (userId: string) => unknown
}

/** Where each prompt's record comes from. The last search is kept by the phone itself. */
const nudgeDataSources: Partial<Record<NudgeType, Source>> = {
  [NudgeType.DAY_OF_BOOKING]: upcomingBookings,
  [NudgeType.INVITE]: upcomingBookings,
  [NudgeType.BOOKING_COMING_UP]: upcomingBookings,
  [NudgeType.POST_BOOKING]: {
    key: 'review',
    location: 'landing/getReviewsNudge',
    load: loadReviews,
  },
  [NudgeType.INVITE_TO_BOOK]: {
    key: 'requestedBooking',
    location: 'landing/getRequestedBookingsNudge',
    load: loadOffers,
  },
  [NudgeType.BOARDS]: {
    key: 'board',
    location: 'landing/getBoardsNudge',
    load: (userId) => fetchMyRecentBoards(userId, 30),
  },
  [NudgeType.MIC]: {
    key: 'mic',
    location: 'landing/getFeaturedImage',
    load: () => fetchMyMiCImages(),
  },
}

function* load({ location, load: loader }: Source, userId: string) {
  try {
    return (yield* call(loader as () => unknown[], ...([userId] as unknown as []))) ?? []
  } catch (error) {
    reportFailure(location, new Error(stringifyError(error)))
    return []
  }
}

/** Walks the prompts by priority and stops at the first that some record still calls for. */
export function* getNudgesWorker({ payload }: ReturnType<typeof getNudges>) {
  const userId = yield* select(ssoIdSelector)
  const loaded = new Map<Source, unknown[]>()
  try {
    const start = Math.max(0, NudgeTypePriority.indexOf(payload as NudgeType))
    for (const type of NudgeTypePriority.slice(start)) {
      const source = nudgeDataSources[type]
      if (!source) continue
      const items = loaded.get(source) ?? (yield* call(load, source, userId ?? ''))
      loaded.set(source, items)
      const item = items.find((record) =>
        validateSection(type, { [source.key]: record }, userId ?? ''),
      )
      if (!item) continue
      yield* put(getNudgesSuccess({ [source.key]: item }))
      return
    }
  } catch (error) {
    reportFailure('landing/getNudgesWorker', new Error(stringifyError(error)))
  } finally {
    yield* put(setIsNudgesLoading(false))
  }
}
