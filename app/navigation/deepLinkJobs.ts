import { call, put, race, select, take } from 'typed-redux-saga'
import { reportFailure } from 'app/analytics/reportFailure'
import { isReload } from 'app/platform/links/incomingLinks'
import { takeCalendarAuthorization } from 'app/screens/HostCalendar/calendarAuthorization'
import type { IdeasSortTypes } from 'app/screens/IdeasPages/ideasRecords'
import { setIdeasSortType } from 'app/screens/IdeasPages/ideasSlice'
import { selectShowCalendarTab } from 'app/session/profileSelectors'
import {
  getProfileSpacesFailure,
  getProfileSpacesRequest,
  getProfileSpacesSuccess,
} from 'app/session/profilesSlice'
import { ssoIdSelector } from 'app/session/userSelectors'
import { DeeplinkNavigationSubject$, type LinkRoute } from './deepLinkSubject'
import { TabRoutes, untilRouteExists } from './navigationService'

/** What links ask of the features, with what each job is given. */
type FeatureJobs = {
  /** Loads the booking; with `deeplink` it also publishes the route of the booking's chat. */
  getActiveBookingRequest: { bookingId: string; deeplink?: boolean }
  getAllRSVPsRequest: { offset: number; count: number }
  getUgcEligibleBookingsWorker: undefined
  /** Publishes the way to the photo itself. */
  updateNavHistory: { imageId: string }
}

type Job<Payload> = (action: { payload: Payload }) => Generator

const featureJobs: { [Name in keyof FeatureJobs]?: Job<FeatureJobs[Name]> } = {}

/** A feature hands in the work that links to it need, where its watchers are listed: before any link is read. */
export function registerDeepLinkJob<Name extends keyof FeatureJobs>(
  name: Name,
  job: Job<FeatureJobs[Name]>,
) {
  Object.assign(featureJobs, { [name]: job })
}

/** Runs a feature's job. Like the jobs themselves it reports a failure and never fails its caller. */
export const featureJob = <Name extends keyof FeatureJobs>(name: Name): Job<FeatureJobs[Name]> =>
  function* (action) {
    const job: Job<FeatureJobs[Name]> | undefined = featureJobs[name]
    if (job) yield* job(action)
    else reportFailure(name, new Error('No feature follows this link'))
  }

/** Whoever follows the link is asked about the coming dates; whoever only loads the page again is not. */
export const hostCalendarRoute = (): LinkRoute => [
  TabRoutes.Calendar,
  { screen: 'HostCalendarScreen', params: { showAvailability: !isReload() } },
]

/** The Calendar tab exists only once the host's spaces are known. */
export function* calendarDeepLinkWorker() {
  try {
    if (!(yield* select(selectShowCalendarTab))) {
      yield* put(getProfileSpacesRequest({ ssoId: yield* select(ssoIdSelector) }))
      yield* race([take(getProfileSpacesSuccess), take(getProfileSpacesFailure)])
    }
    if (yield* select(selectShowCalendarTab)) yield* call(untilRouteExists, TabRoutes.Calendar)
  } catch (error) {
    reportFailure('handleCalendarDeeplink', error)
  }
}

/**
 * Anyone can send a link with an authorisation code, and so connect a calendar of theirs to the
 * host's space. The code is handed on only when this app had asked for it.
 */
export function* calendarCodeWorker({
  payload,
}: {
  payload: { spaceId: string; cronofyAuthCode: string }
}) {
  const isExpected = yield* call(takeCalendarAuthorization, payload.spaceId)
  yield* call(calendarDeepLinkWorker)
  DeeplinkNavigationSubject$.next({
    route: isExpected
      ? [TabRoutes.Calendar, { screen: 'SyncCalScreen', params: payload, initial: false }]
      : hostCalendarRoute(),
  })
}

export function* sortIdeasActivityScreen({ payload }: { payload: IdeasSortTypes }) {
  try {
    yield* put(setIdeasSortType(payload))
  } catch (error) {
    reportFailure('sortIdeasActivityScreen', error)
  }
}
