import { reportFailure } from 'app/analytics/reportFailure'
import { list, required, record, text } from 'app/basics/schema'
import { localized } from 'app/i18n/localized'
import { UserFacingError } from 'app/i18n/UserFacingError'
import { Endpoints } from 'app/services/server/endpoints'
import { parseOrThrow, requireOkBody } from 'app/services/server/parseOrThrow'
import { getRequest, postRequest, putRequest } from 'app/services/server/request'
import { convertCronofyCalender, convertSyncedCalendar } from './syncedCalendar'

/**
 * What `read` makes of a good answer. The body of a bad one may hold an account's name or the link that
 * lets somebody in, and is not reported.
 */
const ask = async <Result>(
  refusal: string,
  request: Promise<{ status: number; data: unknown }>,
  read: (data: unknown) => Result,
) => read(requireOkBody(await request, refusal))

/** As `ask`, with a text for the user in the place of the failure. */
async function askAloud<Result>(location: string, ...question: Parameters<typeof ask<Result>>) {
  try {
    return await ask(...question)
  } catch (error) {
    reportFailure(location, error, 'Unknown error occurred')
    throw new UserFacingError(localized('common.exceptions.something_went_wrong'), { cause: error })
  }
}

const done = () => true as const
const calendar = record({ calendar_id: required(text()), calendar_name: text('') })

/** The page on which the host lets the calendar service in. */
export const fetchCronofyLinkRequest = (space_id: string) =>
  askAloud(
    'fetchCronofyLinkRequest',
    'There is no link',
    postRequest({ endpoint: Endpoints.CronofyLink, data: { space_id, is_mobile: true } }),
    (answer) => parseOrThrow(record({ cronofy_link: required(text()) }), answer).cronofy_link,
  )

export const authCronofyRequest = (spaceId: string, code: string) =>
  askAloud(
    'authCronofyRequest',
    'Authorization failed',
    postRequest({ endpoint: Endpoints.AuthCronofy, params: { spaceId }, data: { code } }),
    done,
  )

export const fetchCronofyCalendarsRequest = (spaceId: string) =>
  askAloud(
    'fetchCronofyCalendarsRequest',
    'There are no calendars',
    getRequest({ endpoint: Endpoints.CronofyCalendars, params: { spaceId } }),
    (answer) =>
      parseOrThrow(record({ calendars: required(list(calendar)) }), answer).calendars.map(
        convertCronofyCalender,
      ),
  )

export const connectCronofyCalendarRequest = (spaceId: string, calendarId: string) =>
  askAloud(
    'connectCronofyCalendarRequest',
    'Failed to connect Cronofy calendar',
    putRequest({ endpoint: Endpoints.ConnectCronofyCalendar, params: { spaceId, calendarId } }),
    done,
  )

const settings = record({
  calendar_id: text(null),
  profile_name: text(null),
  calendar_name: text(null),
  obj_state: text(null),
  synced_last: text(null),
  space_id: text(null),
})

export const fetchSyncedCalDataRequest = (spaceId: string, isPolled = false) =>
  askAloud(
    'fetchCalSyncData',
    'There are no settings',
    getRequest({
      endpoint: Endpoints.CalendarSyncSettings,
      params: { spaceId },
      options: { isPolled },
    }),
    (answer) => convertSyncedCalendar(parseOrThrow(settings, answer)),
  )

export const disconnectSyncedCalRequest = (spaceId: string) =>
  askAloud(
    'disconnectSyncedCalRequest',
    'Unable to disconnect calendar',
    putRequest({ endpoint: Endpoints.DisconnectSyncedCalendar, params: { spaceId } }),
    done,
  )

export const refreshSyncedCalRequest = (spaceId: string) =>
  askAloud(
    'refreshSyncedCalRequest',
    'Unable to refresh calendar',
    putRequest({ endpoint: Endpoints.RefreshSyncedCalendar, params: { spaceId } }),
    done,
  )

/** A failure is handed on as it came: the server may say that the address is none. */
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
    return await ask('Authorization failed', request, done)
  } catch (error) {
    reportFailure(location, error, 'Unknown error occurred')
    throw error
  }
}
