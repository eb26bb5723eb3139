import { NavigationContext } from '@react-navigation/native'
import { configureStore, type Action } from '@reduxjs/toolkit'
import { act, fireEvent, renderHook } from '@testing-library/react'
import type { PropsWithChildren } from 'react'
import { Provider } from 'react-redux'
import { rootReducer } from 'app/store/rootReducer'
import type { BookingBundle } from './bookingBundle'
import {
  getActiveBookingFailure,
  getActiveBookingRequest,
  getActiveBookingSuccess,
  setActiveBookingLoading,
} from './bookingsSlice'
import { useBooking } from './useBooking'

/** A screen whose requests nobody answers but the test. */
function openScreen() {
  const asked: unknown[] = []
  const record = () => (next: (action: unknown) => unknown) => (action: unknown) => {
    if (getActiveBookingRequest.match(action as Action)) asked.push(action)
    return next(action)
  }
  const store = configureStore({
    reducer: rootReducer,
    middleware: (standard) => standard().concat(record),
  })
  const listeners: Record<string, (() => void)[]> = { focus: [], blur: [] }
  let isFocused = true
  const navigation = {
    isFocused: () => isFocused,
    addListener(event: string, listener: () => void) {
      listeners[event]?.push(listener)
      return () => {}
    },
  }
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>
      <NavigationContext value={navigation as never}>{children}</NavigationContext>
    </Provider>
  )
  const tell = (event: 'focus' | 'blur') =>
    act(async () => {
      isFocused = event === 'focus'
      for (const listener of listeners[event]) listener()
    })
  const dispatch = (action: Action) => act(async () => void store.dispatch(action))
  return {
    store,
    wrapper,
    asked,
    tell,
    dispatch,
    arrive: (bookingId: string, details: BookingBundle['details'] = {}) => {
      const data = { details: { booking_id: bookingId, ...details } }
      return dispatch(getActiveBookingSuccess({ bookingId, data, message: '' }))
    },
    fail: (bookingId: string) => dispatch(getActiveBookingFailure({ bookingId, message: 'No' })),
  }
}

test('a screen shows its own booking, whatever else is loaded, and drops it on unmount', async () => {
  const { store, wrapper, arrive, fail } = openScreen()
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

test('refetches once on each focus, and keeps the same object until something has changed', async () => {
  const { wrapper, asked, arrive, fail, tell, dispatch } = openScreen()
  // Several parts of a screen show the same booking.
  const { result } = renderHook(
    () => [useBooking('b', { refetchOnOpen: true }), useBooking('b')][0],
    {
      wrapper,
    },
  )
  await arrive('b', { obj_state: 'REQUESTED' })
  const { booking } = result.current
  const expectReads = (count: number) => expect(asked.splice(0)).toHaveLength(count)
  const expectSame = () =>
    expect(result.current).toMatchObject({ isLoading: false, hasFailed: false })
  const comeBack = () => act(async () => void fireEvent(document, new Event('visibilitychange')))
  expectReads(1)

  await comeBack()
  expectReads(1)
  expectSame()
  await arrive('b', { obj_state: 'REQUESTED' })
  expect(result.current.booking).toBe(booking)

  // Whoever comes back to a screen above it sees that one.
  await tell('blur')
  await comeBack()
  expectReads(0)
  await tell('focus')
  expectReads(1)

  // A phone that wakes up may have no network yet.
  await fail('b')
  expectSame()
  expect(result.current.booking).toBe(booking)
  await act(async () => {
    window.dispatchEvent(new Event('online'))
    await new Promise((resolve) => setTimeout(resolve, 20))
  })
  expectReads(1)
  await arrive('b', { obj_state: 'ACTIVE' })
  expect(result.current.booking?.details?.obj_state).toBe('ACTIVE')

  // The user goes on before the answer: what they do reads the booking itself, once it is done.
  await comeBack()
  await dispatch(setActiveBookingLoading({ bookingId: 'b' }))
  await arrive('b', { obj_state: 'ACTIVE' })
  expect(result.current.isLoading).toBe(true)
})

test('a failed refetch after a change is retried automatically, in the background', async () => {
  jest.useFakeTimers()
  const { wrapper, asked, arrive, fail, dispatch } = openScreen()
  const { result } = renderHook(() => [useBooking('b'), useBooking('b')][0], { wrapper })
  await arrive('b')
  await dispatch(getActiveBookingRequest({ bookingId: 'b' }))
  await fail('b')
  for (const pause of [2000, 4000]) {
    asked.length = 0
    await act(async () => void jest.advanceTimersByTime(pause))
    expect(asked).toHaveLength(1)
    expect(result.current.isLoading).toBe(false)
    await fail('b')
  }
  jest.useRealTimers()
})
