import { call, delay, put, race, select } from 'typed-redux-saga'
import {
  analyticsCalSyncCurrentStep,
  analyticsSyncedCalType,
  TrackSyncCompleted,
  TrackSyncedCalDisconnected,
  TrackSyncFailed,
} from 'app/analytics/hostCalendarEvents'
import { reportFailure } from 'app/analytics/reportFailure'
import type { Subject } from 'app/basics/createSubject'
import { formWorker } from 'app/services/forms/formWorker'
import { classifyError } from 'app/services/server/classifyError'
import { readErrorCode } from 'app/services/server/parseErrorBody'
import { sendOnce } from 'app/services/server/sendOnce'
import { pollUntil } from 'app/services/state/pollUntil'
import { quietWorker } from 'app/services/state/worker'
import { ssoIdSelector } from 'app/session/userSelectors'
import { endCalendarAuthorization, startCalendarAuthorization } from './calendarAuthorization'
import {
  authCronofyRequest,
  authIcsCalImportRequest,
  connectCronofyCalendarRequest,
  disconnectSyncedCalRequest,
  fetchCronofyCalendarsRequest,
  fetchCronofyLinkRequest,
  fetchSyncedCalDataRequest,
  refreshSyncedCalRequest,
} from './connectCalendarRequests'
import {
  setCronofyCals,
  setIsDisconnectingCal,
  setIsRefreshing,
  setIsSyncingCal,
  setSyncedCalendar,
  type disconnectSyncedCal,
  type fetchCronofyLink,
  type fetchedSyncedCalData,
  type initCalSelection,
  type startCalendarRefreshPolling,
  syncCalendar,
  type syncIcsCalendar,
} from './connectCalendarSlice'
import { selectChosenSpace } from './hostCalendarSelectors'
import { getCalendarEventsRequest } from './hostCalendarSlice'
import {
  CronofyLinkResultSubject$,
  DisconnectSyncedCalResultSubject$,
  SyncCalResultSubject$,
} from './hostCalendarSubjects'
import { getSyncText, showSyncResult } from './sync/showSyncResult'
import {
  CalendarSyncStatus,
  calSyncResult,
  convertSyncedCalendar,
  isSynced,
  type CalSyncResult,
} from './syncedCalendar'

const { success, failure, noCals, disconnectFailure, malformedIcsUrl } = calSyncResult

const POLL_DELAY = 2000
const MAX_POLL = 180_000

/** The host hears how it ended wherever they are by then; the screen, if it is still open, leads on. */
function tell(subject: Subject<CalSyncResult>, result: CalSyncResult) {
  showSyncResult(result)
  subject.next(result)
}

/** The outside calendar of a space as the server has it; null where it can't be read. */
function* readCalendar(spaceId: string) {
  try {
    return yield* call(fetchSyncedCalDataRequest, spaceId)
  } catch {
    // The request has reported it.
    return null
  }
}

function* connect(spaceId: string, calendarId: string) {
  yield* call(() =>
    sendOnce(
      () => connectCronofyCalendarRequest(spaceId, calendarId),
      async () => {
        const calendar = await fetchSyncedCalDataRequest(spaceId)
        return isSynced(calendar) && calendar.calendarId === calendarId
      },
    ),
  )
  yield* call(endCalendarAuthorization)
  const isConnected = { calendar_id: calendarId, obj_state: CalendarSyncStatus.CONNECTED }
  const calendar = (yield* readCalendar(spaceId)) ?? convertSyncedCalendar(isConnected)
  yield* put(setSyncedCalendar({ spaceId, calendar }))
  // Whoever is back at the calendar already sees there what the other one has brought.
  yield* put(getCalendarEventsRequest({ preload: true }))
}

export const fetchCronofyLinkWorker = quietWorker(
  'fetchCronofyLinkWorker',
  function* ({ payload: { spaceId } }: ReturnType<typeof fetchCronofyLink>) {
    const link = yield* call(fetchCronofyLinkRequest, spaceId)
    // A code that comes back for any other space was not asked for.
    yield* call(startCalendarAuthorization, spaceId)
    CronofyLinkResultSubject$.next({ result: success, link, spaceId })
  },
  (_message, { payload: { spaceId } }) =>
    void CronofyLinkResultSubject$.next({ result: failure, link: null, spaceId }),
)

export const syncCalendarWorker = quietWorker(
  'syncCalendarWorker',
  function* ({ payload }: ReturnType<typeof syncCalendar>) {
    try {
      yield* connect(payload.spaceId, payload.selectedCalId)
      tell(SyncCalResultSubject$, success)
    } finally {
      yield* put(setIsSyncingCal(false))
    }
  },
  () => void tell(SyncCalResultSubject$, failure),
)

/** The host has come back from the calendar service. */
export const initCalSelectionWorker = quietWorker(
  'initCalSelectionWorker',
  function* ({ payload: { spaceId, authCode } }: ReturnType<typeof initCalSelection>) {
    try {
      yield* call(authCronofyRequest, spaceId, authCode)
    } catch (error) {
      // The calendars may be there all the same, as after a reload of the page.
      reportFailure('initCalSelectionWorker', error)
    }
    const calendars = yield* call(fetchCronofyCalendarsRequest, spaceId)
    if (calendars.length > 1) yield* put(setCronofyCals(calendars))
    else if (!calendars.length) tell(SyncCalResultSubject$, noCals)
    else {
      const [{ calendarId: selectedCalId }] = calendars
      yield* syncCalendarWorker(syncCalendar({ spaceId, selectedCalId }))
    }
  },
  () => void tell(SyncCalResultSubject$, failure),
)

export const fetchSyncedCalDataWorker = quietWorker(
  'fetchSyncedCalDataWorker',
  function* ({ payload: { spaceId } }: ReturnType<typeof fetchedSyncedCalData>) {
    const calendar = yield* call(fetchSyncedCalDataRequest, spaceId)
    yield* put(setSyncedCalendar({ spaceId, calendar }))
  },
)

export const disconnectSyncedCalWorker = quietWorker(
  'disconnectSyncedCalWorker',
  function* ({ payload: { spaceId } }: ReturnType<typeof disconnectSyncedCal>) {
    try {
      yield* call(() =>
        sendOnce(
          () => disconnectSyncedCalRequest(spaceId),
          async () => !isSynced(await fetchSyncedCalDataRequest(spaceId)),
        ),
      )
      yield* put(setSyncedCalendar({ spaceId }))
      TrackSyncedCalDisconnected((yield* select(ssoIdSelector)) ?? undefined)
      // The host may look at another one by now.
      const isShown = spaceId === (yield* select(selectChosenSpace))
      if (isShown) DisconnectSyncedCalResultSubject$.next(success)
    } finally {
      yield* put(setIsDisconnectingCal(false))
    }
  },
  () => void tell(DisconnectSyncedCalResultSubject$, disconnectFailure),
)

const untilSynced = (spaceId: string) =>
  pollUntil({ every: POLL_DELAY }, function* () {
    try {
      const calendar = yield* call(fetchSyncedCalDataRequest, spaceId, true)
      return calendar.syncStatus === CalendarSyncStatus.SYNCING ? null : calendar
    } catch (error) {
      if (classifyError(error) !== 'outcomeUnknown') throw error
      return null
    }
  })

export const pollRefreshUntilSyncedWorker = quietWorker(
  'pollRefreshUntilSyncedWorker',
  function* ({ payload: { spaceId } }: ReturnType<typeof startCalendarRefreshPolling>) {
    try {
      yield* call(refreshSyncedCalRequest, spaceId)
      const { calendar } = yield* race({
        calendar: call(untilSynced, spaceId),
        late: delay(MAX_POLL),
      })
      if (!calendar) return
      yield* put(setSyncedCalendar({ spaceId, calendar }))
      // Another device has disconnected it.
      const isGone = calendar.syncStatus === CalendarSyncStatus.NOT_CONNECTED
      if (isGone) DisconnectSyncedCalResultSubject$.next(success)
    } finally {
      yield* put(setIsRefreshing(false))
    }
  },
)

const isMalformed = (error: unknown) => readErrorCode(error) === 'Malformed URL'

export const syncIcsCalWorker = formWorker(
  'syncIcsCalWorker',
  ({ payload }: ReturnType<typeof syncIcsCalendar>) => `importedCalendar/${payload.spaceId}`,
  function* ({ payload }) {
    const ssoId = (yield* select(ssoIdSelector)) ?? undefined
    try {
      const { spaceId } = payload
      yield* call(authIcsCalImportRequest, spaceId, payload.icsUrl, payload.calendarName)
      const [calendar] = yield* call(fetchCronofyCalendarsRequest, spaceId)
      if (!calendar?.calendarId) throw new Error('The address has no calendar')
      yield* connect(spaceId, calendar.calendarId)
    } catch (error) {
      reportFailure('syncIcsCalWorker', error)
      const result = isMalformed(error) ? malformedIcsUrl : failure
      TrackSyncFailed(ssoId, analyticsCalSyncCurrentStep.ICal, result)
      return getSyncText(result)
    }
    TrackSyncCompleted(ssoId, analyticsSyncedCalType.ICal)
    showSyncResult(success)
  },
)
