/*
 * Tests `useBooking` on a store with the real reducer, while the test plays the server.
 * `openScreen` records the requests for bookings and returns helpers that dispatch responses or
 * failures and move the focus. The tests cover which booking a screen shows, when it refetches,
 * and how it retries after a failure.
 */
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

/** A screen without a server: the test responds to its requests. */
function openScreen() {
  const requests: unknown[] = []
  // Stands last in the middleware chain and only listens: each action still reaches the reducer.
  const record = () => (next: (action: unknown) => unknown) => (action: unknown) => {
    if (getActiveBookingRequest.match(action as Action)) requests.push(action)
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
      // Only focus and blur have a list here; a listener for another event is ignored.
      listeners[event]?.push(listener)
      return () => {}
    },
  }
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>
      <NavigationContext value={navigation as never}>{children}</NavigationContext>
    </Provider>
  )
  const emit = (event: 'focus' | 'blur') =>
    act(async () => {
      // The flag changes before the listeners run, so one that calls `isFocused()` gets the new
      // state.
      isFocused = event === 'focus'
      for (const listener of listeners[event]) listener()
    })
  const dispatch = (action: Action) => act(async () => void store.dispatch(action))
  return {
    store,
    wrapper,
    requests,
    emit,
    dispatch,
    respond: (bookingId: string, details: BookingBundle['details'] = {}) => {
      // Each response is a new object, even with equal contents. The check that an unchanged
      // booking keeps its identity depends on this.
      const data = { details: { booking_id: bookingId, ...details } }
      return dispatch(getActiveBookingSuccess({ bookingId, data, message: '' }))
    },
    fail: (bookingId: string) => dispatch(getActiveBookingFailure({ bookingId, message: 'No' })),
  }
}

test('a screen shows its own booking, whatever else is loaded, and drops it on unmount', async () => {
  const { store, wrapper, respond, fail } = openScreen()
  // Booking "a" has loaded and failed before the screen for "b" opens. Neither its data nor its
  // failure may show up there.
  await respond('a')
  await fail('a')
  const { result, rerender, unmount } = renderHook(({ id }) => useBooking(id), {
    wrapper,
    initialProps: { id: 'b' },
  })
  expect(result.current).toMatchObject({ booking: null, isLoading: true, hasFailed: false })
  await respond('b')
  await respond('a')
  await fail('a')
  const own = { booking: { details: { booking_id: 'b' } }, isLoading: false, hasFailed: false }
  expect(result.current).toMatchObject(own)

  // The same mounted hook moves on to another booking. It must be loading again at once, without
  // showing "b" in the meantime.
  rerender({ id: 'c' })
  expect(result.current).toMatchObject({ booking: null, isLoading: true })
  await fail('c')
  expect(result.current).toMatchObject({ booking: null, isLoading: false, hasFailed: true })
  unmount()
  // Responses that arrive after the unmount must not bring a record back. The empty state also
  // shows that nothing is left of "a" and "b".
  await respond('c')
  await fail('c')
  expect(store.getState().bookingRecords).toEqual({})
})

test('refetches once on each focus, and keeps the same object until something has changed', async () => {
  const { wrapper, requests, respond, fail, emit, dispatch } = openScreen()
  // Several components of a screen show the same booking.
  const { result } = renderHook(
    () => [useBooking('b', { refetchOnOpen: true }), useBooking('b')][0],
    {
      wrapper,
    },
  )
  await respond('b', { obj_state: 'REQUESTED' })
  const { booking } = result.current
  // `splice(0)` empties the list while counting, so each check covers only the requests since the
  // previous one.
  const expectRequests = (count: number) => expect(requests.splice(0)).toHaveLength(count)
  const expectSame = () =>
    expect(result.current).toMatchObject({ isLoading: false, hasFailed: false })
  const returnToApp = () => act(async () => void fireEvent(document, new Event('visibilitychange')))
  expectRequests(1)

  // The booking is already there, so this refetch must not show as loading.
  await returnToApp()
  expectRequests(1)
  expectSame()
  // Equal contents in a new object: `toBe` then checks that the hook still returns the former one,
  // which spares its users a needless update.
  await respond('b', { obj_state: 'REQUESTED' })
  expect(result.current.booking).toBe(booking)

  // While another screen is on top, returning to the app refetches nothing.
  await emit('blur')
  await returnToApp()
  expectRequests(0)
  await emit('focus')
  expectRequests(1)

  // A phone that wakes up may have no network yet.
  await fail('b')
  expectSame()
  expect(result.current.booking).toBe(booking)
  // Coming back online sets off the refetch that failed before. The 20 ms are real time, since
  // this test uses no fake timers.
  await act(async () => {
    window.dispatchEvent(new Event('online'))
    await new Promise((resolve) => setTimeout(resolve, 20))
  })
  expectRequests(1)
  await respond('b', { obj_state: 'ACTIVE' })
  expect(result.current.booking?.details?.obj_state).toBe('ACTIVE')

  // The user starts a change before the response arrives. The change refetches the booking when it ends.
  await returnToApp()
  // From here on the change owns the loading state. The late response to the earlier refetch must
  // not end it.
  await dispatch(setActiveBookingLoading({ bookingId: 'b' }))
  await respond('b', { obj_state: 'ACTIVE' })
  expect(result.current.isLoading).toBe(true)
})

test('a failed refetch after a change is retried automatically, in the background', async () => {
  jest.useFakeTimers()
  const { wrapper, requests, respond, fail, dispatch } = openScreen()
  const { result } = renderHook(() => [useBooking('b'), useBooking('b')][0], { wrapper })
  await respond('b')
  await dispatch(getActiveBookingRequest({ bookingId: 'b' }))
  await fail('b')
  // The pause doubles from 2000 to 4000 ms after another failure. Although two hooks show the
  // booking, each pause may bring only one request, and `isLoading` stays false during it.
  for (const pause of [2000, 4000]) {
    requests.length = 0
    await act(async () => void jest.advanceTimersByTime(pause))
    expect(requests).toHaveLength(1)
    expect(result.current.isLoading).toBe(false)
    await fail('b')
  }
  jest.useRealTimers()
})
