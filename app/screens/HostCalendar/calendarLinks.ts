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
import { consumeCalendarAuthorization } from './calendarAuthorization'

/** Waits for the Calendar tab, which exists only once the host's spaces have loaded. */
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
 * CSRF protection: an attacker could send the host a link with an authorisation code, and so connect their own
 * calendar to the host's space. The code is used only if this app has requested it.
 */
export function* openCalendarCode({ payload }: { payload: DeepLinkJobs['handleCalendarCode'] }) {
  const isExpected = yield* call(consumeCalendarAuthorization, payload.spaceId)
  yield* call(showCalendarTab)
  DeeplinkNavigationSubject$.next({
    route: isExpected
      ? [TabRoutes.Calendar, { screen: 'SyncCalScreen', params: payload, initial: false }]
      : hostCalendarRoute(),
  })
}
