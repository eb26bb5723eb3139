/*
 * Plays a guest who selects days and turns the time wheels, and checks which hours are shown and
 * which requests for free times go out. The saga only records the requests; the test dispatches
 * the loaded times itself, so it decides when they arrive.
 */
import { act, renderHook } from '@testing-library/react'
import { Provider } from 'react-redux'
import { takeEvery } from 'redux-saga/effects'
import { timeSlotTable } from 'app/i18n/timeSlots'
import { BookingIdentifiers } from 'app/records/bookings/bookingStates'
import { DEFAULT_LISTING } from 'app/records/listings/listingDetails'
import { startTestStore } from 'app/store/startTestStore'
import {
  getAvailableTimesForDayRequest,
  getAvailableTimesForDayRequestSuccess,
  setInitialQuoteItems,
} from './updateBookingSlice'
import { useBookingRequestDates } from './useBookingRequestDates'

const bookingId = 'b1'
const day = '2030-03-09'
const booked = { date: '2030-03-08', startTime: '10:00 am', endTime: '3:00 pm' }
/**
 * Every slot is free, so only the rules about the hours can move a selection.
 */
const slots = timeSlotTable.map(({ time, time_index }) => ({ time, time_index, available: true }))

test('the end returns with a start that was turned too far, and stays when it is turned before the times have loaded', () => {
  const requests: unknown[] = []
  const store = startTestStore([
    takeEvery(getAvailableTimesForDayRequest, ({ payload }) => {
      requests.push([payload.selectedTimeIndex, payload.suggestedHours])
    }),
  ])
  const load = (firstAvailableIndex: number) =>
    act(
      () =>
        void store.dispatch(
          getAvailableTimesForDayRequestSuccess({
            bookingId,
            startTimesData: slots,
            endTimesData: slots,
            firstAvailableIndex,
          }),
        ),
    )
  store.dispatch(setInitialQuoteItems({ bookingId, dates: [booked], addOns: [] }))
  const booking = { details: { booking_id: bookingId, view_as: BookingIdentifiers.GUEST } }
  const listing = { ...DEFAULT_LISTING, minimum_duration: 2 }
  const { result } = renderHook(() => useBookingRequestDates(booking, listing), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  })
  const hours = () => Object.values(result.current.selectedHours)
  const turn = (side: 'start' | 'end', index: number) =>
    act(() => result.current.onTimePickerChange(index, side, day))

  // Replacing the first day takes over its hours: 10 am is index 8 and 3 pm is index 18, so a slot
  // is half an hour.
  act(() => result.current.selectDay(day, 0))
  load(8)
  expect(hours()).toEqual([8, 18])
  // A start of 20 lies past the end of 18, so the end moves to 24, the minimum of two hours later.
  turn('start', 20)
  load(20)
  expect(hours()).toEqual([20, 24])
  turn('start', 8)
  // Turned before the times for the start of 8 have loaded; loading them must not undo it.
  turn('end', 16)
  load(8)
  expect(hours()).toEqual([8, 16])

  act(() => result.current.selectDay('2030-03-10'))
  // A replaced day sends null as its suggestion, a turned start sends none, and an added day
  // suggests the first day's hours. Turning the end requests nothing, as the start stayed the
  // same.
  expect(requests).toEqual([
    [8, null],
    [20, undefined],
    [8, undefined],
    [null, { startIndex: 8, endIndex: 18 }],
  ])
})
