/*
 * Runs booking actions through the app's real reducers and reads the results with selectors, then
 * checks the terms that are derived from a booking. A loaded booking is stored in two places: its
 * own record, and any list that already contains it. The tests cover both, and that a failure in
 * one record doesn't reach another.
 */
import { combineReducers, configureStore } from '@reduxjs/toolkit'
import { recordOpened } from 'app/services/state/keptById'
import type { RootState } from 'app/session/rootState'
import { reducers } from 'app/store/reducers'
import {
  getCleaningFeeFromSpaceRentalBooking,
  getReviewsDatesAddOnsFromActiveBooking,
  getSpaceRentalCostsFromActiveBooking,
} from './activeBookingTerms'
import type { BookingBundle } from './bookingBundle'
import { selectBooking, selectBookingLoadStatus, selectSortedBookings } from './bookingsSelectors'
import {
  getActiveBookingFailure,
  getActiveBookingRequest,
  getActiveBookingSuccess,
  getBookingListsSuccess,
  updateBookingInvite,
} from './bookingsSlice'

/**
 * Each call makes a new store, so no test sees the records or lists of another. `read` takes the
 * state at the time of the call, after the dispatches before it.
 */
function createStore() {
  const store = configureStore({ reducer: combineReducers(reducers) })
  const read = <T>(selector: (state: RootState) => T) => selector(store.getState())
  return { dispatch: store.dispatch, read }
}

const time = (h: number) => ({ date: { y: 2030, m: 1, d: 5 }, time: { h, m: 0 } })
/**
 * The gaps are deliberate inputs: the rental has an amount for the host only, the last add-on has
 * no `units`, and an unrelated upcharge stands before the cleaning charge.
 */
const booking: BookingBundle = {
  details: {
    booking_id: 'b1',
    obj_state: 'ACTIVE',
    listing: { listing_id: 'loft' },
    schedule: [{ start: time(9), end: time(14) }],
    guest: { sso_id: 'guest' },
    list_price: { total: 300 },
  },
  contracts: [
    { type: 'MASTER', calculations: { gratuity_rate: 0.14 } },
    {
      type: 'SPACE_RENTAL',
      primary_amount: { host: 280 },
      secondary_charges: [
        { type: 'upcharge', meta: { charge_str: 'Security', charge_amount: 5 } },
        { type: 'upcharge', meta: { charge_str: 'CLEANING', charge_amount: 40 } },
      ],
    },
    { type: 'ITEM', item_id: 'dj', units: 2 },
    { type: 'ITEM', item_id: 'gone', units: 1 },
    { type: 'ITEM', item_id: 'van' },
  ],
}

test('a booking that fails to load leaves the others as they are', () => {
  const { dispatch, read } = createStore()
  // Both records are opened first, since a booking's record is kept only while a screen shows it.
  for (const bookingId of ['b1', 'b2']) dispatch(recordOpened({ bookingId }))
  dispatch(getActiveBookingSuccess({ bookingId: 'b1', data: booking, message: '' }))
  dispatch(getActiveBookingRequest({ bookingId: 'b2' }))
  dispatch(getActiveBookingFailure({ bookingId: 'b2', message: 'No' }))
  expect(read((state) => selectBookingLoadStatus(state, 'b2'))).toBe('STATUS_FAILURE')
  // `toBe` checks for the same object: the failure of b2 has neither replaced nor copied the value
  // of b1.
  expect(read((state) => selectBooking(state, 'b1'))).toBe(booking)
})

test("the list keeps the server's order, and is updated with a new invitation", () => {
  const { dispatch, read } = createStore()
  const bookingsList = { b9: { order: 0, details: { pid: 'p' } }, b1: { order: 1 } }
  const data = { type: 'upcoming' as const, loadedCount: 2, totalCount: 2, bookingsList }
  dispatch(getBookingListsSuccess({ data, message: '' }))
  // The id that isn't in the list is ignored and adds no entry. For b9 the new field is merged
  // into `details`, so its `pid` stays.
  for (const bookingId of ['b9', 'unknown']) dispatch(updateBookingInvite({ bookingId }))
  expect(read((state) => selectSortedBookings(state, 'upcoming'))).toEqual([
    { order: 0, details: { pid: 'p', public_fields: { guest_title: true } } },
    { order: 1 },
  ])
  // Another screen has fetched it since.
  dispatch(getActiveBookingSuccess({ bookingId: 'b1', data: booking, message: '' }))
  // The fetched booking replaces the listed one but has no `order` itself. The reducer carries
  // over the old 1; without it, the booking would sort as 0 and tie with b9.
  expect(read((state) => selectSortedBookings(state, 'upcoming'))[1]).toEqual({
    ...booking,
    order: 1,
  })
})

test('changes and offers start from the terms of the booking', () => {
  // An add-on without `units` is kept with a count of 0 rather than left out.
  expect(getReviewsDatesAddOnsFromActiveBooking(booking)).toEqual({
    dates: [{ date: '2030-01-05', startTime: '9:00 am', endTime: '2:00 pm' }],
    addOns: [
      { _id: 'dj', count: 2 },
      { _id: 'gone', count: 1 },
      { _id: 'van', count: 0 },
    ],
  })
  // With true as the second argument the add-ons are left out; without a booking both lists are
  // empty, not undefined.
  expect(getReviewsDatesAddOnsFromActiveBooking(booking, true).addOns).toEqual([])
  expect(getReviewsDatesAddOnsFromActiveBooking()).toEqual({ dates: [], addOns: [] })

  // The rate changes from a fraction to a percentage, 0.14 to 14. Of the two upcharges only the 40
  // for cleaning counts, not the 5.
  expect(getSpaceRentalCostsFromActiveBooking(booking)).toEqual({
    // The rental has no amount for this guest.
    spaceRentalSubtotal: 300,
    cleaningTotal: 40,
    gratuityRate: 14,
  })
  // The first cleaning fee has no value and gives 0; the 9 of the second is neither added nor used
  // instead.
  const charges = [{ type: 'CLEANING_FEE' }, { type: 'CLEANING_FEE', value: 9 }]
  expect(getCleaningFeeFromSpaceRentalBooking({ addtl_charges: charges })).toBe(0)
})
