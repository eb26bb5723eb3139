/*
 * Defines the requests that list, add, update and delete calendar rates, and the shapes of what is
 * sent and received. Reading goes through the anonymous client, the changes through the
 * authenticated one. Only the list is parsed with a schema here, and the sagas fetch it again
 * after a change to see the effect.
 */
import { boolean, array, required, number, object, string } from 'app/basics/schema'
import { apiClients } from 'app/services/server/apiClients'
import { deleteIfExists } from 'app/services/server/deleteIfExists'
import { parseResponse } from 'app/services/server/parseResponse'
import { path } from 'app/services/server/path'

const { corvantiaAnonymousApi, corvantiaAuthApi: api } = apiClients

type Clock = { time: { h: number; m: number } }

/** An hourly rate for certain days: for the whole day, from a time on, or between two times. */
export type CalendarRate = {
  name: string
  dows: number[]
  hourly_rate: number
  all_day: boolean
  latitude?: number | null
  longitude?: number | null
  /**
   * Left out for an all-day rate; a start without an end applies from that time on.
   */
  start?: Clock
  end?: Clock
}

const clock = object({ time: object({ h: number(), m: number() }) })

/**
 * A rate comes in two parts with the same `group_id`: its hours in `prices`, its name, amount and
 * days in `prices_by_group`.
 */
const calendarPrices = object({
  prices: array(
    object({ group_id: required(string()), all_day: boolean(), start: clock, end: clock }),
    [],
  ),
  prices_by_group: array(
    object({
      group_id: required(string()),
      name: string(),
      hourly_rate: number(),
      dows: array(number()),
      dow_strings: array(string()),
    }),
    [],
  ),
})

export const calendarPricingApi = {
  // The timestamp makes the URL differ between calls, so a cache that goes by URL can't answer
  // with an earlier list.
  getCalendarPricesApi: (listingId: string) =>
    parseResponse(
      calendarPrices,
      corvantiaAnonymousApi.get(path`/v2/spaces-v2/listings/${listingId}/calendar-pricing`, {
        params: { timestamp: Date.now() },
      }),
    ),
  addCalendarRateApi: (listingId: string, body: CalendarRate) =>
    api.post(path`/v2/spaces-v2/listings/${listingId}/calendar-pricing`, body, {
      params: { timestamp: Date.now() },
    }),
  updateCalendarRateApi: (listingId: string, groupId: string, body: CalendarRate) =>
    api.put(path`/v2/spaces-v2/listings/${listingId}/calendar-pricing/group/${groupId}`, body, {
      params: { timestamp: Date.now() },
    }),
  // The group ID alone identifies the rate; the path has no listing ID.
  deleteCalendarRateApi: (groupId: string) =>
    deleteIfExists(
      api.delete(path`/v2/spaces-v2/listings/calendar-pricing/group/${groupId}`, {
        params: { timestamp: Date.now() },
      }),
    ),
}
