import { dictionary, flag, list, required, number, record, text } from 'app/basics/schema'
import { TimeUtils } from 'app/i18n/timeUtils'
import { apiClients } from 'app/services/server/apiClients'
import { deleteIfExists } from 'app/services/server/deleteIfExists'
import { parseResponse } from 'app/services/server/parseResponse'
import { path } from 'app/services/server/path'
import type { CalendarDayRecord, HostSpace } from './calendarEvent'

const api = apiClients.corvantiaAuthApi

const space = record({
  _id: required(text()),
  status: text(),
  title: text(),
  street: text(),
  images: list(record({ sort_order: number(), url: text() })),
  latitude: number(),
  longitude: number(),
  metro: text(),
  ownerId: text(),
})

const entry = record({
  _id: required(text()),
  group_id: text(''),
  summary: text(),
  all_day: flag(),
  tzid: text(),
  type: text(),
  booking_id: text(),
  booking_obj_state: text(),
})

const day = record({ events: list(entry, []), is_fully_booked: flag(false) })
/** By the day of the month. */
const month = record({ month_events: dictionary(day, {}) }, {})

const openingHours = (value: unknown) => list(text(''))(value) ?? text('')(value)
const weekHours = record({ operating_hours_by_dow_strings: dictionary(openingHours, {}) }, {})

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

const moment = (date: Date, allDay: boolean) => ({
  date: TimeUtils.parseDate(date),
  ...(!allDay && { time: TimeUtils.parseTime(date) }),
})

export const hostCalendarApi = {
  /** Drafts included, in the server's order. */
  getSpacesApi: (ssoId: string) =>
    parseResponse<{ spaces: HostSpace[] }>(
      record({ spaces: list(space, []) }, {}),
      api.get(path`/v1/spaces/owner/${ssoId}`, {
        params: { dropdown: true, no_deactivated: true, full: true },
      }),
    ),
  getEventsApi: (spaceId: string, monthNumber: number, year: number) =>
    parseResponse<{ month_events: Record<string, CalendarDayRecord> }>(
      month as never,
      api.get(path`/v1/calendar/events/space/${spaceId}`, { params: { month: monthNumber, year } }),
    ),
  getOpHoursApi: (spaceId: string) =>
    parseResponse(weekHours, api.get(path`/v1/calendar/ophours/space/${spaceId}`)),
  addNewEventApi: ({ spaceId, spaceLng, spaceLat, title, allDay, start, end }: NewBlock) =>
    api.post('/v1/calendar/events', {
      schedule: [{ start: moment(start, allDay), end: moment(end, allDay), all_day: allDay }],
      transparency: 'opaque',
      visibility: 'public',
      space_id: spaceId,
      longitude: spaceLng,
      latitude: spaceLat,
      summary: title,
    }),
  deleteEventApi: (groupId: string) =>
    deleteIfExists(api.delete(path`/v1/calendar/events/group/${groupId}`)),
  getBufferTimeApi: (spaceId: string) =>
    parseResponse(
      record({ buffer_time: number(0) }, {}),
      api.get(path`/v1/calendar/buffertimes/space/${spaceId}`),
    ),
  saveBufferTimeApi: (spaceId: string, minutes: number) =>
    api.put(path`/v1/calendar/buffertimes/space/${spaceId}`, { buffer_time: minutes }),
}
