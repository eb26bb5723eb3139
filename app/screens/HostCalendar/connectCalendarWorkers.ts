import { isAxiosError } from 'axios'
import { call, delay, put, race, select, take } from 'typed-redux-saga'
import { reportFailure } from 'app/analytics/reportFailure'
import { startCalendarAuthorization } from './calendarAuthorization'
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
import { selectSpaceId } from './connectCalendarSelectors'
import {
  setCronofyCals,
  setIsDisconnectingCal,
  setIsRefreshing,
  setIsSyncingCal,
  setSyncedCalendar,
  stopCalendarRefreshPolling,
  type fetchedSyncedCalData,
  type initCalSelection,
  type syncCalendar,
  type syncIcsCalendar,
} from './connectCalendarSlice'
import {
  CronofyLinkResultSubject$,
  DisconnectSyncedCalResultSubject$,
  ImportIcsCalResultSubject$,
  SyncCalResultSubject$,
} from './hostCalendarSubjects'
import { CalendarSyncStatus, calSyncResult } from './syncedCalendar'

const { success, failure, noCals, disconnectFailure, malformedIcsUrl } = calSyncResult

const POLL_DELAY = 2000
const LONGEST_POLL = 180_000

function* getSpaceId() {
  return (yield* select(selectSpaceId)) ?? ''
}

export function* fetchCronofyLinkWorker() {
  try {
    const spaceId = yield* getSpaceId()
    const link = yield* call(fetchCronofyLinkRequest, spaceId)
    // A code that comes back for any other space was not asked for.
    yield* call(startCalendarAuthorization, spaceId)
    CronofyLinkResultSubject$.next({ result: success, link })
  } catch (error) {
    CronofyLinkResultSubject$.next({ result: failure, link: null })
    reportFailure('fetchCronofyLinkWorker', error)
  }
}

function* connect(spaceId: string, calendarId: string) {
  yield* call(connectCronofyCalendarRequest, spaceId, calendarId)
  yield* put(setSyncedCalendar(yield* call(fetchSyncedCalDataRequest, spaceId)))
}

export function* syncCalendarWorker({
  payload: { selectedCalId },
}: Pick<ReturnType<typeof syncCalendar>, 'payload'>) {
  try {
    yield* connect(yield* getSpaceId(), selectedCalId)
    SyncCalResultSubject$.next(success)
  } catch (error) {
    SyncCalResultSubject$.next(failure)
    reportFailure('syncCalendarWorker', error)
  } finally {
    yield* put(setIsSyncingCal(false))
  }
}

/** The host has come back from the calendar service. */
export function* initCalSelectionWorker({ payload }: ReturnType<typeof initCalSelection>) {
  const { spaceId, authCode } = payload
  try {
    yield* call(authCronofyRequest, spaceId, authCode)
  } catch (error) {
    // The calendars may be there all the same, as after a reload of the page.
    reportFailure('initCalSelectionWorker', error)
  }
  try {
    const calendars = yield* call(fetchCronofyCalendarsRequest, spaceId)
    if (calendars.length > 1) yield* put(setCronofyCals(calendars))
    else if (!calendars.length) SyncCalResultSubject$.next(noCals)
    else yield* syncCalendarWorker({ payload: { selectedCalId: calendars[0].calendarId } })
  } catch (error) {
    SyncCalResultSubject$.next(failure)
    reportFailure('initCalSelectionWorker', error)
  }
}

export function* fetchSyncedCalDataWorker({
  payload: { spaceId },
}: ReturnType<typeof fetchedSyncedCalData>) {
  try {
    yield* put(setSyncedCalendar(yield* call(fetchSyncedCalDataRequest, spaceId)))
  } catch (error) {
    reportFailure('fetchSyncedCalDataWorker', error)
  }
}

export function* disconnectSyncedCalWorker() {
  try {
    yield* call(disconnectSyncedCalRequest, yield* getSpaceId())
    yield* put(setSyncedCalendar(null))
    DisconnectSyncedCalResultSubject$.next(success)
  } catch (error) {
    DisconnectSyncedCalResultSubject$.next(disconnectFailure)
    reportFailure('disconnectSyncedCalWorker', error)
  } finally {
    yield* put(setIsDisconnectingCal(false))
  }
}

function* pollUntilSynced(spaceId: string) {
  while (true) {
    const calendar = yield* call(fetchSyncedCalDataRequest, spaceId)
    if (calendar.syncStatus !== CalendarSyncStatus.SYNCING) return calendar
    yield* delay(POLL_DELAY)
  }
}

export function* pollRefreshUntilSyncedWorker() {
  try {
    const spaceId = yield* getSpaceId()
    if (!spaceId) return
    yield* call(refreshSyncedCalRequest, spaceId)
    const { calendar } = yield* race({
      calendar: call(pollUntilSynced, spaceId),
      late: delay(LONGEST_POLL),
      stop: take(stopCalendarRefreshPolling),
    })
    if (calendar) yield* put(setSyncedCalendar(calendar))
  } catch (error) {
    reportFailure('pollRefreshUntilSyncedWorker', error)
  } finally {
    yield* put(setIsRefreshing(false))
  }
}

const isMalformed = (error: unknown) =>
  isAxiosError(error) &&
  error.response?.status === 400 &&
  error.response.data?.error === 'Malformed URL'

export function* syncIcsCalWorker({ payload }: ReturnType<typeof syncIcsCalendar>) {
  try {
    const spaceId = yield* getSpaceId()
    yield* call(authIcsCalImportRequest, spaceId, payload.icsUrl, payload.calendarName)
    const [calendar] = yield* call(fetchCronofyCalendarsRequest, spaceId)
    if (!calendar?.calendarId) return ImportIcsCalResultSubject$.next(failure)
    yield* connect(spaceId, calendar.calendarId)
    ImportIcsCalResultSubject$.next(success)
  } catch (error) {
    ImportIcsCalResultSubject$.next(isMalformed(error) ? malformedIcsUrl : failure)
    reportFailure('syncIcsCalWorker', error)
  } finally {
    yield* put(setIsSyncingCal(false))
  }
}
