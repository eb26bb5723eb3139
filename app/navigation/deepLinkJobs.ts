import { call, put, race, select, take } from 'typed-redux-saga'
import { reportFailure } from 'app/analytics/reportFailure'
import { isReload } from 'app/platform/links/incomingLinks'
import { takeCalendarAuthorization } from 'app/screens/HostCalendar/calendarAuthorization'
import { setIdeasSortType } from 'app/screens/IdeasPages/ideasSlice'
import { selectShowCalendarTab } from 'app/session/profileSelectors'
import {
  getProfileSpacesFailure,
  getProfileSpacesRequest,
  getProfileSpacesSuccess,
} from 'app/session/profilesSlice'
import { ssoIdSelector } from 'app/session/userSelectors'
import { DeeplinkNavigationSubject$, type DeepLinkJobs } from './deepLinkSubject'
import { TabRoutes, untilRouteExists } from './navigationService'
import type { Route } from './routeParams'

/** Whoever follows the link is asked about the coming dates; whoever only loads the page again is not. */
export const hostCalendarRoute = (): Route => [
  TabRoutes.Calendar,
  { screen: 'HostCalendarScreen', params: { showAvailability: !isReload() } },
]

/** The Calendar tab exists only once the host's spaces are known. */
function* showCalendarTab() {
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
function* openCalendarCode({ payload }: { payload: DeepLinkJobs['handleCalendarCode'] }) {
  const isExpected = yield* call(takeCalendarAuthorization, payload.spaceId)
  yield* call(showCalendarTab)
  DeeplinkNavigationSubject$.next({
    route: isExpected
      ? [TabRoutes.Calendar, { screen: 'SyncCalScreen', params: payload, initial: false }]
      : hostCalendarRoute(),
  })
}

type Job<Payload> = (action: { payload: Payload }) => Generator

const jobs: { [Name in keyof DeepLinkJobs]?: Job<DeepLinkJobs[Name]> } = {
  handleCalendarDeeplink: showCalendarTab,
  handleCalendarCode: openCalendarCode,
  *sortIdeasActivityScreen({ payload }) {
    yield* put(setIdeasSortType(payload))
  },
}

/** A feature hands in the work that links to it need, where its watchers are listed: before any link is read. */
export function registerDeepLinkJob<Name extends keyof DeepLinkJobs>(
  name: Name,
  job: Job<DeepLinkJobs[Name]>,
) {
  Object.assign(jobs, { [name]: job })
}

/** Like the jobs themselves it reports a failure and never fails its caller. */
export function* runDeepLinkJob<Name extends keyof DeepLinkJobs>(
  name: Name,
  payload: DeepLinkJobs[Name],
) {
  const job: Job<DeepLinkJobs[Name]> | undefined = jobs[name]
  if (job) yield* job({ payload })
  else reportFailure(name, new Error('No feature follows this link'))
}
