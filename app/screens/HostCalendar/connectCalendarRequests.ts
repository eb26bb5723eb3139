/*
 * Sends the requests that link a space to an external calendar, read its sync settings, refresh it
 * and disconnect it, and turns the replies into values of the app. Each reply passes
 * `requireOkBody` before a parser sees its body. All requests but the ICS import go through a
 * wrapper that reports a failure and replaces it with a general message for the user, keeping the
 * first error as its `cause`. Nothing is stored here: callers get a value or a rejected promise.
 */
import { reportFailure } from 'app/analytics/reportFailure'
import { array, required, object, string } from 'app/basics/schema'
import { localized } from 'app/i18n/localized'
import { UserFacingError } from 'app/i18n/UserFacingError'
import { Endpoints } from 'app/services/server/endpoints'
import { parseOrThrow, requireOkBody } from 'app/services/server/parseOrThrow'
import { getRequest, postRequest, putRequest } from 'app/services/server/request'
import { convertCronofyCalender, convertSyncedCalendar } from './syncedCalendar'

/**
 * Parses the body of a successful response. The body of a failed one is left out of the error report: it may contain
 * an account's name or an authorisation link.
 */
const parseOkBody = async <Result>(
  errorMessage: string,
  request: Promise<{ status: number; data: unknown }>,
  parse: (data: unknown) => Result,
) => parse(requireOkBody(await request, errorMessage))

/** Like `parseOkBody`, but reports an error and throws one with a message for the user. */
async function parseOkBodyForUser<Result>(
  location: string,
  ...args: Parameters<typeof parseOkBody<Result>>
) {
  try {
    // The `await` keeps a rejection inside this `try`. Returning the bare promise would bypass the
    // `catch`, and the failure would be neither reported nor given its message.
    return await parseOkBody(...args)
  } catch (error) {
    reportFailure(location, error, 'Unknown error occurred')
    throw new UserFacingError(localized('common.exceptions.something_went_wrong'), { cause: error })
  }
}

/**
 * For replies whose content isn't read: this parser runs only once `requireOkBody` has accepted
 * the response.
 */
const returnTrue = () => true as const
const calendar = object({ calendar_id: required(string()), calendar_name: string('') })

/** The URL at which the host authorises the calendar service. */
export const fetchCronofyLinkRequest = (space_id: string) =>
  parseOkBodyForUser(
    'fetchCronofyLinkRequest',
    'There is no link',
    postRequest({ endpoint: Endpoints.CronofyLink, data: { space_id, is_mobile: true } }),
    (body) => parseOrThrow(object({ cronofy_link: required(string()) }), body).cronofy_link,
  )

/**
 * A rejection needn't end the connection: `initCalSelectionWorker` catches it and asks for the
 * calendars anyway.
 */
export const authCronofyRequest = (spaceId: string, code: string) =>
  parseOkBodyForUser(
    'authCronofyRequest',
    'Authorization failed',
    postRequest({ endpoint: Endpoints.AuthCronofy, params: { spaceId }, data: { code } }),
    returnTrue,
  )

export const fetchCronofyCalendarsRequest = (spaceId: string) =>
  parseOkBodyForUser(
    'fetchCronofyCalendarsRequest',
    'There are no calendars',
    getRequest({ endpoint: Endpoints.CronofyCalendars, params: { spaceId } }),
    (body) =>
      parseOrThrow(object({ calendars: required(array(calendar)) }), body).calendars.map(
        convertCronofyCalender,
      ),
  )

export const connectCronofyCalendarRequest = (spaceId: string, calendarId: string) =>
  parseOkBodyForUser(
    'connectCronofyCalendarRequest',
    'Failed to connect Cronofy calendar',
    putRequest({ endpoint: Endpoints.ConnectCronofyCalendar, params: { spaceId, calendarId } }),
    returnTrue,
  )

/**
 * Unlike in `calendar`, no field is marked as required here, not even the id.
 * `convertSyncedCalendar` works out the status from what there is.
 */
const settings = object({
  calendar_id: string(null),
  profile_name: string(null),
  calendar_name: string(null),
  obj_state: string(null),
  synced_last: string(null),
  space_id: string(null),
})

/**
 * `untilSynced` sets `isPolled` for its repeated reads; single reads leave it false. Failures are
 * reported under `fetchCalSyncData`, not under the name of this function.
 */
export const fetchSyncedCalDataRequest = (spaceId: string, isPolled = false) =>
  parseOkBodyForUser(
    'fetchCalSyncData',
    'There are no settings',
    getRequest({
      endpoint: Endpoints.CalendarSyncSettings,
      params: { spaceId },
      options: { isPolled },
    }),
    (body) => convertSyncedCalendar(parseOrThrow(settings, body)),
  )

export const disconnectSyncedCalRequest = (spaceId: string) =>
  parseOkBodyForUser(
    'disconnectSyncedCalRequest',
    'Unable to disconnect calendar',
    putRequest({ endpoint: Endpoints.DisconnectSyncedCalendar, params: { spaceId } }),
    returnTrue,
  )

/**
 * Any settings in the reply are ignored. `pollRefreshUntilSyncedWorker` reads them afterwards with
 * `fetchSyncedCalDataRequest`.
 */
export const refreshSyncedCalRequest = (spaceId: string) =>
  parseOkBodyForUser(
    'refreshSyncedCalRequest',
    'Unable to refresh calendar',
    putRequest({ endpoint: Endpoints.RefreshSyncedCalendar, params: { spaceId } }),
    returnTrue,
  )

/** Rethrows the original error: the server may say in it that the URL is malformed. */
export async function authIcsCalImportRequest(
  spaceId: string,
  source_url: string,
  calendar_name: string,
) {
  const location = 'authIcsCalImportRequest'
  const request = postRequest({
    endpoint: Endpoints.AuthIcsCalImport,
    params: { spaceId },
    data: { source_url, calendar_name },
  })
  try {
    return await parseOkBody('Authorization failed', request, returnTrue)
  } catch (error) {
    // `importCalendar` reads the error code of what is thrown here to choose between
    // `malformedIcsUrl` and `failure`.
    reportFailure(location, error, 'Unknown error occurred')
    throw error
  }
}
