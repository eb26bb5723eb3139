import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { RootState } from 'app/session/rootState'
import type { CalendarPriceRecord, CalendarRateGroup } from './calendarRate'

type Prices = { pricesByGroup: CalendarRateGroup[]; prices: CalendarPriceRecord[] }

const unread = {
  /** One of the rates is being deleted. */
  isLoading: false,
  /** The list may lack rates that the listing has. */
  haveRatesFailed: false,
  pricesByGroup: [] as CalendarRateGroup[],
  prices: [] as CalendarPriceRecord[],
}

type RatesByListing = Record<string, typeof unread | undefined>
type Rate = { listingId: string; groupId: string }

const of = (state: RatesByListing, listingId: string) => (state[listingId] ??= { ...unread })

/** The rates of each listing that hold on some days of the week. */
export const calendarPricingSlice = createSlice({
  name: 'edit_listing/pricing/calendar_pricing',
  initialState: {} as RatesByListing,
  reducers: {
    getCalendarPricesRequest(state, { payload: listingId }: PayloadAction<string>) {
      of(state, listingId).haveRatesFailed = false
    },
    getCalendarPricesSuccess(
      state,
      { payload: { listingId, ...prices } }: PayloadAction<Prices & { listingId: string }>,
    ) {
      state[listingId] = { ...unread, ...prices }
    },
    getCalendarPricesFailure(state, { payload: listingId }: PayloadAction<string>) {
      Object.assign(of(state, listingId), { isLoading: false, haveRatesFailed: true })
    },
    deleteCalendarRateRequest(state, { payload }: PayloadAction<Rate>) {
      of(state, payload.listingId).isLoading = true
    },
    deleteCalendarRateSuccess(state, { payload: { listingId, groupId } }: PayloadAction<Rate>) {
      const rates = of(state, listingId)
      rates.isLoading = false
      // The list may not have loaded again.
      rates.pricesByGroup = rates.pricesByGroup.filter(({ group_id }) => group_id !== groupId)
    },
    deleteCalendarRateFailure(state, { payload: listingId }: PayloadAction<string>) {
      of(state, listingId).isLoading = false
    },
  },
})

export const {
  getCalendarPricesRequest,
  getCalendarPricesSuccess,
  getCalendarPricesFailure,
  deleteCalendarRateRequest,
  deleteCalendarRateSuccess,
  deleteCalendarRateFailure,
} = calendarPricingSlice.actions

export const selectCalendarRates = (state: RootState, listingId: string) =>
  state.editListing.calendarPricing[listingId] ?? unread
