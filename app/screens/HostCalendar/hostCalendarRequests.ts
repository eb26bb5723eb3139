/*
 * Makes the HTTP calls of the host calendar and describes the data that they return. Reads pass
 * their response through `parseResponse` with one of the schemas, while writes return the client's
 * result without a schema. Ids are put into the URLs with the `path` tag.
 */
import { record, boolean, array, required, number, object, string } from 'app/basics/schema'
import { TimeUtils } from 'app/i18n/timeUtils'
import { apiClients } from 'app/services/server/apiClients'
import { deleteIfExists } from 'app/services/server/deleteIfExists'
import { parseResponse } from 'app/services/server/parseResponse'
import { path } from 'app/services/server/path'
import type { CalendarDayRecord, HostSpace } from './calendarEvent'

const api = apiClients.corvantiaAuthApi

/**
 * Only `_id` is required, so code that uses a space has to cope with any other field being absent.
 */
const space = object({
  _id: required(string()),
  status: string(),
  title: string(),
  street: string(),
  images: array(object({ sort_order: number(), url: string() })),
  latitude: number(),
  longitude: number(),
  metro: string(),
  ownerId: string(),
})

/**
 * An entry without a group gets an empty `group_id`, which `useBlockedDays` leaves out.
 */
const entry = object({
  _id: required(string()),
  group_id: string(''),
  summary: string(),
  all_day: boolean(),
  tzid: string(),
  type: string(),
  booking_id: string(),
  booking_obj_state: string(),
})

const day = object({ events: array(entry, []), is_fully_booked: boolean(false) })
/** By the day of the month. */
const month = object({ month_events: record(day, {}) }, {})

/**
 * The hours of a day may be a list of texts or a single text. The list is tried first, and `??`
 * moves on to the text only if that gives null or undefined.
 */
const openingHours = (value: unknown) => array(string(''))(value) ?? string('')(value)
const weekHours = object({ operating_hours_by_dow_strings: record(openingHours, {}) }, {})

/** A time that the host blocks. The dates are in the device's time zone. */
export type NewBlock = {
  spaceId: string
  spaceLng?: number
  spaceLat?: number
  title: string
  allDay: boolean
  start: Date
  end: Date
}

/**
 * For 2:30 pm on March 5 this gives a date and a time; for a whole day `time` is left out
 * entirely, because spreading `false` adds no keys.
 */
const toDateAndTime = (date: Date, allDay: boolean) => ({
  date: TimeUtils.parseDate(date),
  ...(!allDay && { time: TimeUtils.parseTime(date) }),
})

export const hostCalendarApi = {
  /** Drafts included, in the server's order. */
  getSpacesApi: (ssoId: string) =>
    parseResponse<{ spaces: HostSpace[] }>(
      object({ spaces: array(space, []) }, {}),
      api.get(path`/v1/spaces/owner/${ssoId}`, {
        params: { dropdown: true, no_deactivated: true, full: true },
      }),
    ),
  // `monthNumber` goes into the query, whereas `month` in this method is the schema from above.
  getEventsApi: (spaceId: string, monthNumber: number, year: number) =>
    parseResponse<{ month_events: Record<string, CalendarDayRecord> }>(
      month as never,
      api.get(path`/v1/calendar/events/space/${spaceId}`, { params: { month: monthNumber, year } }),
    ),
  getOpHoursApi: (spaceId: string) =>
    parseResponse(weekHours, api.get(path`/v1/calendar/ophours/space/${spaceId}`)),
  // Sends a single period, with the all-day flag applied to its start and its end alike.
  addNewEventApi: ({ spaceId, spaceLng, spaceLat, title, allDay, start, end }: NewBlock) =>
    api.post('/v1/calendar/events', {
      schedule: [
        { start: toDateAndTime(start, allDay), end: toDateAndTime(end, allDay), all_day: allDay },
      ],
      transparency: 'opaque',
      visibility: 'public',
      space_id: spaceId,
      longitude: spaceLng,
      latitude: spaceLat,
      summary: title,
    }),
  // Takes the id of a group, not of an entry, so a block of several days is deleted as a whole.
  deleteEventApi: (groupId: string) =>
    deleteIfExists(api.delete(path`/v1/calendar/events/group/${groupId}`)),
  // Minutes, with 0 as the default if the response has no value.
  getBufferTimeApi: (spaceId: string) =>
    parseResponse(
      object({ buffer_time: number(0) }, {}),
      api.get(path`/v1/calendar/buffertimes/space/${spaceId}`),
    ),
  saveBufferTimeApi: (spaceId: string, minutes: number) =>
    api.put(path`/v1/calendar/buffertimes/space/${spaceId}`, { buffer_time: minutes }),
}
