/*
 * Keeps the calendar rates of each listing under its ID, with a flag for a running deletion and
 * one for a failed fetch. A request clears the failure flag, a success replaces the whole entry,
 * and a failure keeps the rates already there. A deletion sets `isLoading` until it, or a fetch of
 * the list, ends.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { RootState } from 'app/session/rootState'
import type { CalendarPriceRecord, CalendarRateGroup } from './calendarRate'

type Prices = { pricesByGroup: CalendarRateGroup[]; prices: CalendarPriceRecord[] }

const initialRates = {
  /** One of the rates is being deleted. */
  isLoading: false,
  /** The list may lack rates that the listing has. */
  haveRatesFailed: false,
  pricesByGroup: [] as CalendarRateGroup[],
  prices: [] as CalendarPriceRecord[],
}

type RatesByListing = Record<string, typeof initialRates | undefined>
type Rate = { listingId: string; groupId: string }

/**
 * The copy matters: reducers change the returned object in place, and without it they would work
 * on `initialRates`, from which every listing starts. It is shallow, so the empty arrays stay
 * shared and have to be replaced, not pushed to.
 */
const getOrCreate = (state: RatesByListing, listingId: string) =>
  (state[listingId] ??= { ...initialRates })

/** The rates for certain days of the week, by listing. */
export const calendarPricingSlice = createSlice({
  name: 'edit_listing/pricing/calendar_pricing',
  initialState: {} as RatesByListing,
  reducers: {
    getCalendarPricesRequest(state, { payload: listingId }: PayloadAction<string>) {
      getOrCreate(state, listingId).haveRatesFailed = false
    },
    getCalendarPricesSuccess(
      state,
      { payload: { listingId, ...prices } }: PayloadAction<Prices & { listingId: string }>,
    ) {
      // Spreading `initialRates` first also resets both flags.
      state[listingId] = { ...initialRates, ...prices }
    },
    getCalendarPricesFailure(state, { payload: listingId }: PayloadAction<string>) {
      Object.assign(getOrCreate(state, listingId), { isLoading: false, haveRatesFailed: true })
    },
    deleteCalendarRateRequest(state, { payload }: PayloadAction<Rate>) {
      getOrCreate(state, payload.listingId).isLoading = true
    },
    deleteCalendarRateSuccess(state, { payload: { listingId, groupId } }: PayloadAction<Rate>) {
      const rates = getOrCreate(state, listingId)
      rates.isLoading = false
      // The refetch of the list may have failed.
      rates.pricesByGroup = rates.pricesByGroup.filter(({ group_id }) => group_id !== groupId)
    },
    deleteCalendarRateFailure(state, { payload: listingId }: PayloadAction<string>) {
      getOrCreate(state, listingId).isLoading = false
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

/**
 * A listing without an entry gets the same `initialRates` object on each call, so an unchanged
 * state gives an unchanged result.
 */
export const selectCalendarRates = (state: RootState, listingId: string) =>
  state.editListing.calendarPricing[listingId] ?? initialRates
