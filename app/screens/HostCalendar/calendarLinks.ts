import { call, put, race, select, take } from 'typed-redux-saga'
import { reportFailure } from 'app/analytics/reportFailure'
import { DeeplinkNavigationSubject$, type DeepLinkJobs } from 'app/navigation/deepLinkSubject'
import { hostCalendarRoute } from 'app/navigation/hostCalendarRoute'
import { TabRoutes, untilRouteExists } from 'app/navigation/navigationService'
import {
  selectShowCalendarTab,
  getProfileSpacesFailure,
  getProfileSpacesRequest,
  getProfileSpacesSuccess,
} from 'app/records/spaces/spacesSlice'
import { ssoIdSelector } from 'app/session/userSelectors'
import { takeCalendarAuthorization } from './calendarAuthorization'

/** The Calendar tab exists only once the host's spaces are known. */
export function* showCalendarTab() {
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
export function* openCalendarCode({ payload }: { payload: DeepLinkJobs['handleCalendarCode'] }) {
  const isExpected = yield* call(takeCalendarAuthorization, payload.spaceId)
  yield* call(showCalendarTab)
  DeeplinkNavigationSubject$.next({
    route: isExpected
      ? [TabRoutes.Calendar, { screen: 'SyncCalScreen', params: payload, initial: false }]
      : hostCalendarRoute(),
  })
}
