import { configureStore } from '@reduxjs/toolkit'
import { act, renderHook } from '@testing-library/react'
import type { PropsWithChildren } from 'react'
import { Provider } from 'react-redux'
import { rootReducer } from 'app/store/rootReducer'
import { getActiveBookingFailure, getActiveBookingSuccess } from './bookingsSlice'
import { useBooking } from './useBooking'

test('a screen shows its own booking, whatever else is read, and lets go of it at the end', async () => {
  const store = configureStore({ reducer: rootReducer })
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>
  const arrive = (bookingId: string) =>
    act(async () => {
      const data = { details: { booking_id: bookingId } }
      store.dispatch(getActiveBookingSuccess({ bookingId, data, message: '' }))
    })
  const fail = (bookingId: string) =>
    act(async () => void store.dispatch(getActiveBookingFailure({ bookingId, message: 'No' })))

  await arrive('a')
  await fail('a')
  const { result, rerender, unmount } = renderHook(({ id }) => useBooking(id), {
    wrapper,
    initialProps: { id: 'b' },
  })
  expect(result.current).toMatchObject({ booking: null, isLoading: true, hasFailed: false })
  await arrive('b')
  await arrive('a')
  await fail('a')
  const own = { booking: { details: { booking_id: 'b' } }, isLoading: false, hasFailed: false }
  expect(result.current).toMatchObject(own)

  rerender({ id: 'c' })
  expect(result.current).toMatchObject({ booking: null, isLoading: true })
  await fail('c')
  expect(result.current).toMatchObject({ booking: null, isLoading: false, hasFailed: true })
  unmount()
  await arrive('c')
  await fail('c')
  expect(store.getState().bookingRecords).toEqual({})
})
