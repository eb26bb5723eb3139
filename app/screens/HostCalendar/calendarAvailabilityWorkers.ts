/*
 * Finds out whether a host has to confirm the availability of a space, chooses how to ask, and
 * sends the confirmation. The check stores the server's survey and then signals one of two
 * subjects, depending on when the question was last shown. That time is kept both in the store and
 * on the device, so it outlasts a restart. A failed confirmation brings the small modal back.
 */
import { call, put, select } from 'typed-redux-saga'
import { boolean, array, required, object, string } from 'app/basics/schema'
import { showCalendarAvailabilityConfirmedToast } from 'app/components/toasts/toastPresets'
import { Endpoints } from 'app/services/server/endpoints'
import { parseOrThrow } from 'app/services/server/parseOrThrow'
import { getRequest, putRequest } from 'app/services/server/request'
import { requireResponse } from 'app/services/server/requireResponse'
import { LocalStorage } from 'app/services/state/LocalStorage'
import { quietWorker, worker } from 'app/services/state/worker'
import {
  selectHasCheckAvailability,
  selectLastShownTimestamp,
} from './calendarAvailabilitySelectors'
import {
  checkCalendarConfirmationSuccess,
  confirmCalendarAvailabilityFailure,
  confirmCalendarAvailabilitySuccess,
  updateLastShownTimestampSuccess,
  type checkCalendarConfirmation,
  type confirmCalendarAvailability,
  type updateLastShownTimestamp,
} from './calendarAvailabilitySlice'
import {
  ConfirmAvailMiniModalSubject$,
  ShowConfirmAvailabilityScreenSubject,
} from './hostCalendarSubjects'

const DAY = 86_400_000
const KEY = 'calConfirmationLastShown'

/**
 * The defaults let the worker read `dates.length` even if the server sends no dates.
 */
const survey = object({
  confirmation_needed: boolean(false),
  space_id: string(''),
  dates: array(object({ date: required(string()), availability: string('') }), []),
})

const checkIfCalendarNeedsConfirmation = (ssoId: string) =>
  requireResponse(
    'checkIfCalendarNeedsConfirmation',
    getRequest({ endpoint: Endpoints.calendarAvailability, params: { ssoId } }),
    (response) => parseOrThrow(survey, response),
  )

const confirmCalendarAvailabilityRequest = (ssoId: string) =>
  requireResponse(
    'confirmCalendarAvailability',
    putRequest({
      endpoint: Endpoints.calendarAvailability,
      params: { ssoId },
      data: { confirmed: true },
    }),
    () => true,
  )

/**
 * Nothing stored gives `Number('')`, which is 0, and a text that isn't a number gives NaN, which
 * also becomes 0.
 */
async function getLastShownTimestampStorage() {
  const stored = await LocalStorage.getItem(KEY, { shouldParseItem: true, defaultValue: '' })
  return Number(stored) || 0
}

/**
 * Counts 24 hours and not calendar days: 86,399,999 ms are too few, 86,400,000 are enough. A
 * timestamp of 0 passes.
 */
const hasOneDayPast = (timestamp: number) => Date.now() - timestamp >= DAY

/** Asks the host on a full screen once a day, and otherwise in the small modal over the calendar. */
export const checkCalendarConfirmationWorker = quietWorker(
  'checkCalendarConfirmation',
  function* ({ payload }: ReturnType<typeof checkCalendarConfirmation>) {
    // Only a successful check sets this flag, so after a failure the next focus of the calendar
    // tries again.
    if (yield* select(selectHasCheckAvailability)) return
    const response = yield* call(checkIfCalendarNeedsConfirmation, payload.ssoId)
    // The survey has to be in the store before a subject fires, because the calendar shows its
    // modal only if the store says that a confirmation is needed.
    yield* put(checkCalendarConfirmationSuccess(response))
    if (!response.confirmation_needed || !response.dates.length) return
    const lastShown = yield* select(selectLastShownTimestamp)
    const stored = payload.bypassTimestamps === true ? 0 : yield* call(getLastShownTimestampStorage)
    // The stored time wins unless it is 0; then the time in the store counts. If both are 0, the
    // full screen is shown.
    if (hasOneDayPast(stored || lastShown)) ShowConfirmAvailabilityScreenSubject.next({})
    else ConfirmAvailMiniModalSubject$.next({ action: 'show' })
  },
)

export const confirmCalendarWorker = worker(
  'confirmCalendar',
  function* ({ payload }: ReturnType<typeof confirmCalendarAvailability>) {
    yield* call(confirmCalendarAvailabilityRequest, payload.ssoId)
    if (payload.showToast) showCalendarAvailabilityConfirmedToast()
    yield* put(confirmCalendarAvailabilitySuccess())
  },
  () => {
    // The modal needs both steps: the subject sets it to shown, and the failure action takes back
    // its dismissal.
    ConfirmAvailMiniModalSubject$.next({ action: 'show' })
    return confirmCalendarAvailabilityFailure()
  },
)

export const updateConfirmLastShownTimestamp = quietWorker(
  'updateConfirmLastShownTimestamp',
  function* ({ payload }: ReturnType<typeof updateLastShownTimestamp>) {
    // The store is updated without waiting for the device's storage.
    void LocalStorage.setItem(KEY, String(payload.lastShownTimestamp))
    yield* put(updateLastShownTimestampSuccess(payload))
  },
)
