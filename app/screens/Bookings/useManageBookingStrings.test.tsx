import { configureStore } from '@reduxjs/toolkit'
import { act, renderHook } from '@testing-library/react'
import type { PropsWithChildren } from 'react'
import { Provider } from 'react-redux'
import { rootReducer } from 'app/store/rootReducer'
import type { BookingBundle } from 'app/records/bookings/bookingBundle'
import {
  getActiveBookingFailure,
  getActiveBookingSuccess,
} from 'app/records/bookings/bookingsSlice'
import { useManageBookingStrings } from './useManageBookingStrings'

const booking = (booking_id: string, obj_state: string): BookingBundle => ({
  details: { booking_id, obj_state, view_as: 'GUEST', host: { name: { first: 'Ann' } } },
})

test('a booking is never told by the state of another one, nor left before it has come', async () => {
  const store = configureStore({ reducer: rootReducer })
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>
  const arrive = (data: BookingBundle) =>
    act(async () => void store.dispatch(getActiveBookingSuccess({ data, message: '' })))
  const fail = (bookingId: string) =>
    act(async () => void store.dispatch(getActiveBookingFailure({ bookingId, message: 'No' })))

  await arrive(booking('a', 'REQUESTED'))
  await fail('a')
  const { result, rerender } = renderHook(({ id }) => useManageBookingStrings(id), {
    wrapper,
    initialProps: { id: 'b' },
  })
  const nothing = { bookingStrings: { title: '', subtitle: '' } }
  expect(result.current).toMatchObject({ ...nothing, loading: true, useWebviewBooking: false })
  await arrive(booking('b', 'REQUESTED'))
  expect(result.current.bookingStrings.title).toBe("You requested to book Ann's space")

  rerender({ id: 'c' })
  expect(result.current).toMatchObject({ ...nothing, loading: true, useWebviewBooking: false })
  await fail('c')
  expect(result.current).toMatchObject({ ...nothing, loading: false, useWebviewBooking: true })
})
