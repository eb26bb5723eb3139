import { apiClients } from 'app/services/server/apiClients'
import { deleteAnyway } from 'app/services/server/deleteAnyway'
import { path } from 'app/services/server/path'
import { shapedAnswer } from 'app/services/server/shapedAnswer'
import { flag, list, needed, number, record, text } from 'app/services/values/shape'

const { corvantiaAnonymousApi, corvantiaAuthApi: api } = apiClients

const putListing = (listingId: string, body: object, timestamp: number) =>
  api.put(path`/v1/listings/${listingId}`, body, { params: { timestamp } })

export const editListingPricingApi = {
  updateHourlyRateApi: (priceId: string, body: object, timestamp: number) =>
    api.put(path`/v1/listings/prices/${priceId}`, body, { params: { timestamp } }),
  updateCleaningFeeApi: putListing,
  updateHourlyDiscountApi: putListing,
  updateAttendeePricingApi: putListing,
}

type Clock = { time: { h: number; m: number } }

/** Some days on which another hourly rate applies; for the whole day, from a time on or between two. */
export type CalendarRate = {
  name: string
  dows: number[]
  hourly_rate: number
  all_day: boolean
  latitude?: number | null
  longitude?: number | null
  start?: Clock
  end?: Clock
}

const clock = record({ time: record({ h: number(), m: number() }) })

const calendarPrices = record({
  prices: list(record({ group_id: needed(text()), all_day: flag(), start: clock, end: clock }), []),
  prices_by_group: list(
    record({
      group_id: needed(text()),
      name: text(),
      hourly_rate: number(),
      dows: list(number()),
      dow_strings: list(text()),
    }),
    [],
  ),
})

export const calendarPricingApi = {
  getCalendarPricesApi: (listingId: string, timestamp: number) =>
    shapedAnswer(
      calendarPrices,
      corvantiaAnonymousApi.get(path`/v2/spaces-v2/listings/${listingId}/calendar-pricing`, {
        params: { timestamp },
      }),
    ),
  addCalendarRateApi: (listingId: string, body: CalendarRate, timestamp: number) =>
    api.post(path`/v2/spaces-v2/listings/${listingId}/calendar-pricing`, body, {
      params: { timestamp },
    }),
  updateCalendarRateApi: (
    listingId: string,
    groupId: string,
    body: CalendarRate,
    timestamp: number,
  ) =>
    api.put(path`/v2/spaces-v2/listings/${listingId}/calendar-pricing/group/${groupId}`, body, {
      params: { timestamp },
    }),
  deleteCalendarRateApi: (groupId: string, timestamp: number) =>
    deleteAnyway(
      api.delete(path`/v2/spaces-v2/listings/calendar-pricing/group/${groupId}`, {
        params: { timestamp },
      }),
    ),
}
