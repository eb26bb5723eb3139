import { act, renderHook } from '@testing-library/react'
import { Provider } from 'react-redux'
import { takeEvery } from 'redux-saga/effects'
import { DEFAULT_LISTING } from 'app/records/listings/listingDetails'
import { startTestStore } from 'app/store/startTestStore'
import {
  getAvailableTimesForDayRequest,
  getAvailableTimesForDayRequestSuccess,
} from './updateBookingSlice'
import { useBookingRequestDates } from './useBookingRequestDates'

const bookingId = 'b1'
const slot = (time: string, time_index: number) => ({ time, time_index, available: true })

test('an end that is selected while the times for a new start are loading is kept', () => {
  const requests: unknown[] = []
  const store = startTestStore([
    takeEvery(getAvailableTimesForDayRequest, ({ payload }) => {
      requests.push([payload.selectedTimeIndex, payload.preferredTimes])
    }),
  ])
  const times = getAvailableTimesForDayRequestSuccess({
    bookingId,
    startTimesData: [slot('9:00 am', 6), slot('10:00 am', 8)],
    endTimesData: [slot('2:00 pm', 16), slot('3:00 pm', 18)],
    firstAvailableIndex: 8,
    preferredEnd: '3:00 pm',
  })
  store.dispatch(times)
  const booking = { details: { booking_id: bookingId } }
  const { result } = renderHook(() => useBookingRequestDates(booking, DEFAULT_LISTING), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  })
  act(() => result.current.onTimePickerChange(6, 'start', '2030-03-09'))
  act(() => result.current.onTimePickerChange(16, 'end', '2030-03-09'))
  expect(requests).toEqual([
    [6, { endTime: '3:00 pm' }],
    [null, { startTime: '9:00 am', endTime: '2:00 pm' }],
  ])
})
