/*
 * Checks which hours are sent along when a day in the calendar takes the place of another one. The
 * hook runs against a store with the app's reducers, and the assertion looks at the dispatched
 * request, not at the resulting state.
 */
import { combineReducers, configureStore } from '@reduxjs/toolkit'
import { renderHook } from '@testing-library/react'
import { Provider } from 'react-redux'
import { getBookingData } from 'app/records/bookings/bookingsSlice'
import { reducers } from 'app/store/reducers'
import { useBookingCalendarState } from './useBookingCalendarState'

/**
 * These hours last an hour and a half, which is three steps of half an hour, from 29 to 32. That
 * is too short for a minimum of 2 hours and enough for 1.
 */
const evening = { date: '2030-06-03', startTime: '8:30 pm', endTime: '10:00 pm' }
const hours = { startIndex: 29, endIndex: 32, isPreselected: true }

test.each([
  ['the proposed day keeps the little that is free', '2030-06-03', true, 2, hours],
  ['another day may have more', '2030-06-04', true, 2, null],
  ['another day gets hours that are long enough', '2030-06-04', true, 1, hours],
  ['another day gets chosen hours, however short', '2030-06-04', false, 2, null],
])('%s', (_name, dateString, isPreselected, minimumHours, suggestedHours) => {
  const store = configureStore({ reducer: combineReducers(reducers) })
  // The spy has to be in place before the hook renders, because the hook takes dispatch out of the
  // store at that moment.
  const dispatch = jest.spyOn(store, 'dispatch')
  const { result } = renderHook(() => useBookingCalendarState('10000'), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  })
  const replaced = { ...evening, isPreselected }
  result.current.onSelectDate({ dateString }, minimumHours, 'space-1', { replaced })
  const request = dispatch.mock.calls.map(([action]) => action).find(getBookingData.match)
  expect(request?.payload).toMatchObject({
    suggestedHours,
    selectedTimeIndex: isPreselected ? undefined : hours.startIndex,
  })
})
