/*
 * Checks the state of a booking's change at three levels: the bare slice reducer, a whole store
 * read through `selectBookingChange`, and the hook and text field for the attendees. The reducer
 * tests fold actions over `initialChange` and need no store. The tests that involve the form use a
 * new store each time, because the selector merges two slices: the change and its form.
 */
import { combineReducers, configureStore } from '@reduxjs/toolkit'
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react'
import type { PropsWithChildren } from 'react'
import { Provider } from 'react-redux'
import {
  formClosed,
  formOpened,
  formSaveFailed,
  formSubmitted,
  formEdited,
} from 'app/services/forms/formsSlice'
import { addOnsConverter } from 'app/services/listings/addOnsConverter'
import type { RootState } from 'app/session/rootState'
import { reducers } from 'app/store/reducers'
import { AttendeesInput } from './AttendeesInput'
import { getBookedAddOns } from './getBookedAddOns'
import { getChangeKey, selectBookingChange } from './updateBookingSelectors'
import {
  getUpdateBookingPricingFailure,
  getUpdateBookingPricingSuccess,
  mergeListingAddons,
  resetGuestUpdate,
  setAttendeesAndIndex,
  setInitialQuoteItems,
  closeUpdateCheckout,
  openUpdateCheckout,
  initialChange,
  updateBookingReducer,
  updateBookingSlice,
} from './updateBookingSlice'
import { useBookingAttendees } from './useBookingAttendees'
import { useChangeForm } from './useChangeForm'

const bookingId = 'b1'
const createStore = () => configureStore({ reducer: combineReducers(reducers) })
const wrapIn = (store: ReturnType<typeof createStore>) =>
  function Wrapper({ children }: PropsWithChildren) {
    return <Provider store={store}>{children}</Provider>
  }
const { reducer } = updateBookingSlice
/**
 * Calls the inner reducer, without the lookup by booking that `updateBookingReducer` adds. With no
 * actions it returns `initialChange` itself, which the test of a failed quote uses to check the
 * reset.
 */
const reduce = (...actions: Parameters<typeof reducer>[1][]) =>
  actions.reduce(reducer, initialChange)

test("the booking's add-ons are merged with those of the listing", () => {
  const listingAddOns = addOnsConverter([
    { _id: 'dj', visible_on_listing: true, count: 3 },
    { _id: 'van' },
    { _id: 'menu', type: 'included', visible_on_listing: true },
  ])
  // The order is the reverse of the listing's, and the count of `dj` differs from the listing's 3.
  // So the results show which source wins: the merged list follows the listing's order, but the
  // count 2 comes from the booking.
  const booked = [
    { _id: 'van', count: 1 },
    { _id: 'dj', count: 2 },
  ]
  const start = setInitialQuoteItems({ bookingId, dates: [], addOns: booked })
  const counts = (...actions: Parameters<typeof reduce>) =>
    reduce(start, ...actions).selectedAddons.map(({ _id, count }) => [_id, count])

  const merge = mergeListingAddons({ bookingId, listingAddOns })
  // The van was offered for this booking alone.
  expect(counts(merge)).toEqual([
    ['dj', 2],
    ['van', 1],
  ])
  // These ids keep the booking's order and must survive the merge, since `getAddOnsToSend` uses
  // them to report a removed add-on with the count 0.
  expect(reduce(start, merge).initialQuoteAddOnsIds).toEqual(['van', 'dj'])
  // An offer skips the check for visibility, but `menu` is still missing: the type `included` is
  // filtered out last, after the two lists have been joined.
  expect(counts(mergeListingAddons({ bookingId, listingAddOns, isCustomOffer: true }))).toEqual([
    ['dj', 2],
    ['van', 1],
  ])
})

test.each([true, false])(
  'booked add-ons keep their price and fees, also if a host changes the booking: %s',
  (isCustomOffer) => {
    const basis = { unit_cost_basis: 'per_hour', visible_on_listing: true }
    const charges = [{ label: 'Delivery', amount: 5 }]
    const booked = { ...basis, unit_cost: 35, cost_display_string: '$35 / hour' }
    const listed = { ...basis, unit_cost: 99, cost_display_string: '$99 / hour' }
    const contract = { type: 'ITEM', item_id: 'dj', units: 2 }
    const addOns = getBookedAddOns([
      { ...contract, meta: { ...booked, additional_charges: charges } },
    ])
    // The listing now asks 99 for `dj` and has dropped its delivery fee. The merge spreads the
    // agreed values over the listed ones, so 35 and the fee of 5 must come back.
    const listingAddOns = addOnsConverter([
      { _id: 'dj', ...listed, additional_charges: [] },
      { _id: 'van', ...listed },
    ])
    const { selectedAddons } = reduce(
      setInitialQuoteItems({ bookingId, dates: [], addOns }),
      mergeListingAddons({ bookingId, listingAddOns, isCustomOffer }),
    )
    // `van` was not booked, so nothing was agreed on: it takes the listing's price and starts at
    // the count 0.
    expect(selectedAddons).toMatchObject([
      { unitCost: 35, costDisplay: '$35 / hour', count: 2, additionalCharges: charges },
      { unitCost: 99, costDisplay: '$99 / hour', count: 0 },
    ])
  },
)

test('the count of an add-on stays between 0 and its maximum', () => {
  const store = createStore()
  const addOns = [
    { _id: 'dj', count: 2, maxCount: 3 },
    { _id: 'van', count: 1 },
  ]
  store.dispatch(setInitialQuoteItems({ bookingId, dates: [], addOns }))
  const { result } = renderHook(() => useChangeForm(bookingId), { wrapper: wrapIn(store) })
  // Each press has its own `act`, so the hook has rendered again before the next one.
  // `result.current` is read inside the callback for the same reason: a handler taken earlier
  // could still see the old count.
  const press = (button: 'addOne' | 'removeOne', index: number) =>
    act(() => result.current[button](index))
  // `dj` goes from 2 to 3 and stops at its `maxCount`, and `van` goes from 1 to 0 and stops there.
  press('addOne', 0)
  press('addOne', 0)
  press('removeOne', 1)
  press('removeOne', 1)
  const { selectedAddons } = selectBookingChange(store.getState() as RootState, bookingId)
  expect(selectedAddons.map(({ count }) => count)).toEqual([3, 0])
})

test('each booking has a change of its own', () => {
  const change = (bookingId: string, numOfGuests: number) =>
    setAttendeesAndIndex({ bookingId, numOfGuests, attendeeIndex: 0 })
  // The reducer starts from an empty record and gets one entry for each `bookingId`. Resetting `b`
  // must leave nothing of it and not touch `a`.
  const open = [change('a', 5), change('b', 9)].reduce(updateBookingReducer, {})
  expect([open.a?.numOfGuests, open.b?.numOfGuests]).toEqual([5, 9])
  expect(updateBookingReducer(open, resetGuestUpdate({ bookingId: 'b' }))).toEqual({ a: open.a })
})

test('a failed quote keeps the last one', () => {
  const pending = { master: { type: 'MASTER' } }
  // The suggested credit takes precedence over the outer one, so `creditsToApply` becomes 9 and
  // not 5.
  const details = { subtotal_cv_credit: 5, suggested: { subtotal_cv_credit: 9 } }
  const quoted = getUpdateBookingPricingSuccess({
    bookingId,
    pending,
    guest_payment_method_details: details,
  })
  // The failure sets only the message and the loading flag, so the guest still sees the last valid
  // price and credits.
  expect(
    reduce(quoted, getUpdateBookingPricingFailure({ bookingId, message: 'No' })),
  ).toMatchObject({
    pendingUpdateQuote: pending,
    creditsToApply: 9,
    updateQuoteFailureMessage: 'No',
  })
  expect(reduce(quoted, resetGuestUpdate({ bookingId }))).toEqual(reduce())
})

test('credits stay selected while the guest is on an earlier step, and after an error', () => {
  const { dispatch, getState } = createStore()
  const key = getChangeKey(bookingId)
  const isApplied = () => selectBookingChange(getState() as RootState, bookingId).applyCredits
  dispatch(formOpened({ key, visit: 'first' }))
  dispatch(openUpdateCheckout({ bookingId }))
  // Being at the checkout is not enough: the guest must also have asked for credits.
  expect(isApplied()).toBe(false)
  dispatch(formEdited({ key, values: { wantsCredits: true } }))
  expect(isApplied()).toBe(true)
  dispatch(closeUpdateCheckout({ bookingId }))
  expect(isApplied()).toBe(false)

  // The values travel with the submission, so a failure can give them back to the form even after
  // the guest has left.
  const sent = { id: '1', values: { wantsCredits: true }, initialValues: {} }
  dispatch(formSubmitted({ key, sent }))
  dispatch(formClosed({ key, visit: 'first' }))
  // The reset clears the slice while the save is still pending, and the failure arrives after it.
  // The second visit must therefore get `wantsCredits` from the form, and the checkout has to be
  // opened again because the reset closed it.
  dispatch(resetGuestUpdate({ bookingId }))
  dispatch(formSaveFailed({ key, message: 'No', visit: 'first', sent }))
  dispatch(formOpened({ key, visit: 'second' }))
  dispatch(openUpdateCheckout({ bookingId }))
  expect(isApplied()).toBe(true)
})

const tiers = [
  { min: 1, max: 10 },
  { min: 11, max: 50 },
]
const attended = (attendees?: number, obj_state = 'ACTIVATED') => ({
  details: {
    booking_id: bookingId,
    attendees,
    listing: { attendee_pricing: { obj_state, tiers } },
  },
})

test('the attendees start from the booking and know their price tier', () => {
  const wrapper = wrapIn(createStore())
  const { result, rerender } = renderHook(
    ({ booking, skip }: { booking: ReturnType<typeof attended>; skip: boolean }) =>
      useBookingAttendees(booking, skip),
    { wrapper, initialProps: { booking: attended(20), skip: false } },
  )
  // 20 lies in the tier from 11 to 50, so the index is 1. The maximum is the upper end of the last
  // tier.
  expect(result.current).toMatchObject({
    numOfGuests: 20,
    attendeeIndex: 1,
    maxAttendeePricing: 50,
    attendeePricing: { prices: [], data: tiers },
  })
  // No tier contains 99, so the index falls back to 0 while the number itself is kept. `void`
  // keeps `act` synchronous, whatever the handler returns.
  act(() => void result.current.onSelectAttendees(99))
  expect(result.current).toMatchObject({ numOfGuests: 99, attendeeIndex: 0 })

  // With `skip`, the booking's 20 must not replace what the guest has entered.
  rerender({ booking: attended(20), skip: true })
  expect(result.current.numOfGuests).toBe(99)
  // The tiers are still in the listing here, but their state is no longer active, so they are
  // ignored and the general maximum of 1000 applies.
  rerender({ booking: attended(undefined, 'DEACTIVATED'), skip: false })
  // The guest's input stays.
  expect(result.current).toMatchObject({
    numOfGuests: 99,
    maxAttendeePricing: 1000,
    attendeePricing: {},
  })
})

test('the attendees are a whole number, typed or pasted', () => {
  render(<AttendeesInput numberOfAttendees={8} />)
  const field = screen.getByRole<HTMLInputElement>('textbox')
  // Returns what the field shows after the change, which can be less than what was entered.
  const type = (value: string) => {
    fireEvent.change(field, { target: { value } })
    return field.value
  }
  // A dot may stand at the end, but what follows it is cut off, so 1.5 never turns into 15.
  expect(['1', '1.', '1.5'].map(type)).toEqual(['1', '1.', '1.'])
  // A comma is dropped as a separator of thousands, a leading zero disappears, and a lone 0 leaves
  // the field empty.
  expect(['1.500', '1,500', '012', '0'].map(type)).toEqual(['1.', '1500', '12', ''])
  expect(['20', '20-', '20-2'].map(type)).toEqual(['20', '20-', '20-'])
})

test('a number of attendees that is typed right before the form closes is discarded', () => {
  // The fake clock has to be in place before the field renders, because the field reports a number
  // only after a delay.
  jest.useFakeTimers()
  const choose = jest.fn()
  const { unmount } = render(<AttendeesInput numberOfAttendees={8} setNumberOfAttendees={choose} />)
  const type = (value: string) =>
    fireEvent.change(screen.getByRole('textbox'), { target: { value } })
  type('12')
  jest.advanceTimersByTime(500)
  type('14')
  // 12 has been reported by now, but 14 is still waiting. Unmounting must cancel it, which the
  // next 500 ms prove.
  unmount()
  jest.advanceTimersByTime(500)
  // The real clock returns before the assertion, so a failure there doesn't leave the fake one to
  // later tests.
  jest.useRealTimers()
  expect(choose.mock.calls).toEqual([[12]])
})
