/*
 * Runs the sagas that connect a space to an external calendar, refresh the connection and end it.
 * With the calendar service, the steps are to fetch a link, note which space awaits a code,
 * exchange the code, and then connect the only calendar or store several to choose from. An ICS
 * address starts differently but ends in the same `connect`. Results leave through subjects,
 * toasts or, for the ICS form, a return value. The slice sets flags such as `isSyncingCal` when an
 * action is dispatched, and the workers clear them in `finally`.
 */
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
import { isEqual } from 'app/basics/isEqual'
import { selectForm } from 'app/services/forms/formsSlice'
import { formWorker } from 'app/services/forms/formWorker'
import { classifyError } from 'app/services/server/classifyError'
import { readErrorCode } from 'app/services/server/parseErrorBody'
import { sendOnce } from 'app/services/server/sendOnce'
import { pollUntil } from 'app/services/state/pollUntil'
import { quietWorker } from 'app/services/state/worker'
import type { RootState } from 'app/session/rootState'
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
/**
 * In milliseconds, like the delay: 180,000 / 2,000 leaves room for about 90 pauses, and fewer
 * polls in practice, as the requests take time too.
 */
const MAX_POLL = 180_000

/** A toast shows the result on any screen. The subject lets the open screen of the connection navigate on. */
function publishResult(subject: Subject<CalSyncResult>, result: CalSyncResult) {
  showSyncResult(result)
  subject.next(result)
}

/** The current external calendar of a space; null if the request fails. */
function* fetchCalendar(spaceId: string) {
  try {
    return yield* call(fetchSyncedCalDataRequest, spaceId)
  } catch {
    // Reported by the request already.
    return null
  }
}

/**
 * Shared by the calendar service and the ICS import. It throws if the connection fails, and leaves
 * it to the caller to publish a result.
 */
function* connect(spaceId: string, calendarId: string) {
  yield* call(() =>
    sendOnce(
      () => connectCronofyCalendarRequest(spaceId, calendarId),
      async () => {
        // The id is compared too: the space may be synced with a different calendar, which
        // wouldn't show that this request took effect.
        const calendar = await fetchSyncedCalDataRequest(spaceId)
        return isSynced(calendar) && calendar.calendarId === calendarId
      },
    ),
  )
  yield* call(endCalendarAuthorization)
  const connectedSettings = { calendar_id: calendarId, obj_state: CalendarSyncStatus.CONNECTED }
  // The calendar is connected by now, so a failed read mustn't turn the result into a failure.
  // Settings made of the known id and the state CONNECTED stand in until a later fetch brings the
  // rest.
  const calendar = (yield* fetchCalendar(spaceId)) ?? convertSyncedCalendar(connectedSettings)
  yield* put(setSyncedCalendar({ spaceId, calendar }))
  // The host may be back at the calendar, which now has the entries of the external one.
  yield* put(getCalendarEventsRequest({ preload: true }))
}

export const fetchCronofyLinkWorker = quietWorker(
  'fetchCronofyLinkWorker',
  function* ({ payload: { spaceId } }: ReturnType<typeof fetchCronofyLink>) {
    // The link comes first: if this request fails, no authorisation is started, and the subject
    // gets `failure` with a null link.
    const link = yield* call(fetchCronofyLinkRequest, spaceId)
    // From now on only a code for this space is accepted.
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
      publishResult(SyncCalResultSubject$, success)
    } finally {
      // Also runs after an error or a cancellation, which would otherwise leave `isSyncingCal`
      // true.
      yield* put(setIsSyncingCal(false))
    }
  },
  () => void publishResult(SyncCalResultSubject$, failure),
)

/** Runs when the host has returned from the calendar service. */
export const initCalSelectionWorker = quietWorker(
  'initCalSelectionWorker',
  function* ({ payload: { spaceId, authCode } }: ReturnType<typeof initCalSelection>) {
    try {
      yield* call(authCronofyRequest, spaceId, authCode)
    } catch (error) {
      // The calendars may be available anyway, as after a page reload.
      reportFailure('initCalSelectionWorker', error)
    }
    const calendars = yield* call(fetchCronofyCalendarsRequest, spaceId)
    // With 3 calendars the list is stored and no result is published yet; with none the result is
    // `noCals`; a single one is connected without asking.
    if (calendars.length > 1) yield* put(setCronofyCals(calendars))
    else if (!calendars.length) publishResult(SyncCalResultSubject$, noCals)
    else {
      const [{ calendarId: selectedCalId }] = calendars
      // The worker is called directly and the action isn't dispatched, so the reducer doesn't set
      // `isSyncingCal` here. On success the worker publishes the result itself.
      yield* syncCalendarWorker(syncCalendar({ spaceId, selectedCalId }))
    }
  },
  () => void publishResult(SyncCalResultSubject$, failure),
)

export const fetchSyncedCalDataWorker = quietWorker(
  'fetchSyncedCalDataWorker',
  function* ({ payload: { spaceId } }: ReturnType<typeof fetchedSyncedCalData>) {
    // If this fails, the `put` isn't reached and the store keeps the calendar that it had.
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
      // Without a `calendar` the entry of the space becomes undefined, which
      // `selectIsExternalCalSynced` reads as not synced.
      yield* put(setSyncedCalendar({ spaceId }))
      TrackSyncedCalDisconnected((yield* select(ssoIdSelector)) ?? undefined)
      // The host may have switched to another space.
      const isShown = spaceId === (yield* select(selectChosenSpace))
      if (isShown) DisconnectSyncedCalResultSubject$.next(success)
    } finally {
      yield* put(setIsDisconnectingCal(false))
    }
  },
  () => void publishResult(DisconnectSyncedCalResultSubject$, disconnectFailure),
)

const untilSynced = (spaceId: string) =>
  pollUntil({ every: POLL_DELAY }, function* () {
    try {
      const calendar = yield* call(fetchSyncedCalDataRequest, spaceId, true)
      // Null means to poll again. Every status other than SYNCING ends the polling, even a lost
      // connection, so the caller has to look at the status.
      return calendar.syncStatus === CalendarSyncStatus.SYNCING ? null : calendar
    } catch (error) {
      // Only an error that leaves the outcome unknown is worth another try. Other errors end the
      // polling and, through the race, the worker.
      if (classifyError(error) !== 'outcomeUnknown') throw error
      return null
    }
  })

export const pollRefreshUntilSyncedWorker = quietWorker(
  'pollRefreshUntilSyncedWorker',
  function* ({ payload: { spaceId } }: ReturnType<typeof startCalendarRefreshPolling>) {
    try {
      yield* call(refreshSyncedCalRequest, spaceId)
      // The first to finish cancels the other, so the polling doesn't go on after a timeout.
      const { calendar } = yield* race({
        calendar: call(untilSynced, spaceId),
        timeout: delay(MAX_POLL),
      })
      // A timeout isn't treated as an error: the store keeps the former calendar, and `finally`
      // still clears `isRefreshing`.
      if (!calendar) return
      yield* put(setSyncedCalendar({ spaceId, calendar }))
      // Another device has disconnected it.
      const isDisconnected = calendar.syncStatus === CalendarSyncStatus.NOT_CONNECTED
      if (isDisconnected) DisconnectSyncedCalResultSubject$.next(success)
    } finally {
      yield* put(setIsRefreshing(false))
    }
  },
)

const isMalformed = (error: unknown) => readErrorCode(error) === 'Malformed URL'

type ImportedCalendar = ReturnType<typeof syncIcsCalendar>['payload']

/**
 * Turns errors into a result instead of throwing them, so that `syncIcsCalWorker` can check for a
 * corrected form after a failure as well as after a success.
 */
function* importCalendar({ spaceId, icsUrl, calendarName }: ImportedCalendar) {
  try {
    yield* call(authIcsCalImportRequest, spaceId, icsUrl, calendarName)
    // The import returns no id, so the calendar is looked up afterwards. Only the first one in the
    // list is used.
    const [calendar] = yield* call(fetchCronofyCalendarsRequest, spaceId)
    if (!calendar?.calendarId) throw new Error('The address has no calendar')
    yield* connect(spaceId, calendar.calendarId)
    return success
  } catch (error) {
    reportFailure('syncIcsCalWorker', error)
    return isMalformed(error) ? malformedIcsUrl : failure
  }
}

/**
 * The key contains the space, so that the forms of two spaces don't share values or pending saves.
 */
const getImportKey = (spaceId: string) => `importedCalendar/${spaceId}` as const

/** Whether the host has sent the form again, or changed it while it is open. */
function isCorrected(state: RootState, { spaceId, icsUrl, calendarName }: ImportedCalendar) {
  const { visit, values, pendingSaves } = selectForm(state, getImportKey(spaceId))
  const sent = { icsUrl, calendarName }
  // The current values are laid over the sent ones: if the name was changed from "A" to "B", the
  // objects differ, while a field missing from `values` counts as unchanged. An empty `visit`
  // skips this comparison, but a second pending save counts regardless.
  return pendingSaves > 1 || (visit !== '' && !isEqual({ ...sent, ...values }, sent))
}

export const syncIcsCalWorker = formWorker(
  'syncIcsCalWorker',
  ({ payload }: ReturnType<typeof syncIcsCalendar>) => getImportKey(payload.spaceId),
  function* ({ payload }) {
    const result = yield* importCalendar(payload)
    // Checked after the import, because the host can edit the form while it runs. A superseded run
    // ends before the tracking and the toast, but a calendar that it has connected stays
    // connected.
    if (yield* select(isCorrected, payload)) return { isSuperseded: true }
    const ssoId = (yield* select(ssoIdSelector)) ?? undefined
    if (result !== success) {
      TrackSyncFailed(ssoId, analyticsCalSyncCurrentStep.ICal, result)
      // The text goes back to `formWorker`; unlike the other workers, this one shows no toast for
      // a failure.
      return getSyncText(result)
    }
    TrackSyncCompleted(ssoId, analyticsSyncedCalType.ICal)
    showSyncResult(success)
  },
)
