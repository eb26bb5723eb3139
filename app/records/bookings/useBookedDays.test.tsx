/*
 * Tests the two hooks behind a calendar of booked times. The first test mounts `useTimesFailure`
 * under a stub navigation and looks for the dialog. The second runs `useBookedDays` on a store
 * with the real reducer, where the test dispatches the responses itself and fake timers set off
 * the retries.
 */
import { NavigationContext } from '@react-navigation/native'
import { configureStore, type Action } from '@reduxjs/toolkit'
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react'
import type { ContextType, PropsWithChildren } from 'react'
import { Provider } from 'react-redux'
import { DialogHost } from 'app/platform/views/dialog'
import { rootReducer } from 'app/store/rootReducer'
import {
  getBookingsListForYearFailure,
  getBookingsListForYearRequest,
  getBookingsListForYearSuccess,
} from './bookingsSlice'
import { useBookedDays, useTimesFailure } from './useBookedDays'

/**
 * The hook's only argument is the initial props themselves, so `rerender(true)` tells a mounted
 * calendar that its times have failed to load.
 */
function openCalendar(hasFailed: boolean, isFocused = true) {
  const navigation = { isFocused: () => isFocused } as ContextType<typeof NavigationContext>
  const wrapper = ({ children }: PropsWithChildren) => (
    <NavigationContext value={navigation}>{children}</NavigationContext>
  )
  return renderHook(useTimesFailure, { wrapper, initialProps: hasFailed })
}

test('shows an error once if times fail to load, in the focused calendar', () => {
  render(<DialogHost />)
  // Only the second calendar is focused. Both go from false to true, and a single click on OK must
  // leave no dialog behind.
  const calendars = [openCalendar(false, false), openCalendar(false)]
  for (const { rerender } of calendars) rerender(true)
  fireEvent.click(screen.getByRole('button', { name: 'OK' }))
  expect(screen.queryByRole('alertdialog')).toBeNull()
  // The next calendar has sent no request yet.
  openCalendar(true)
  expect(screen.queryByRole('alertdialog')).toBeNull()
})

test('months that fail to load are retried, and nothing is known of their days meanwhile', () => {
  jest.useFakeTimers()
  let requests = 0
  // Passes each action on after counting, so that the reducer still sees the requests.
  const count = () => (next: (action: unknown) => unknown) => (action: unknown) => {
    if (getBookingsListForYearRequest.match(action as Action)) requests++
    return next(action)
  }
  const store = configureStore({
    reducer: rootReducer,
    middleware: (standard) => standard().concat(count),
  })
  const spaceId = 'space-1'
  const { result } = renderHook(() => useBookedDays(spaceId, 'listing-1', '2030-01-05'), {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  })
  const respond = (action: Action) => act(() => void store.dispatch(action))
  const month = { month: '01', year: '2030', month_availability: {} }
  const load = (key: string, isComplete: boolean) =>
    respond(getBookingsListForYearSuccess({ spaceId, data: { [key]: month }, now: 0, isComplete }))
  const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms))
  expect(result.current.isLoading).toBe(true)

  // Month keys have no leading zero. The selected day needs "1-2030", so this load brings a month
  // but not that day.
  load('2-2030', false)
  expect(result.current).toMatchObject({ isDayLoaded: false, hasMonths: true, failure: undefined })
  // One request was sent on mount; the second is the retry after 2000 ms.
  wait(2000)
  expect(requests).toBe(2)
  // The retry doesn't cover the calendar.
  expect(result.current.isLoading).toBe(false)
  // The incomplete load was the first failure. `failure` is set only from the second one on.
  respond(getBookingsListForYearFailure({ spaceId }))
  expect(result.current.failure).toMatchObject({ isRetrying: false })
  wait(4000)
  expect(result.current.failure).toMatchObject({ isRetrying: true })

  load('1-2030', true)
  expect(result.current).toMatchObject({ isDayLoaded: true, failure: undefined })
  // Ten more minutes bring no request after a complete load: the third was the retry after 4000
  // ms.
  wait(600_000)
  expect(requests).toBe(3)
  jest.useRealTimers()
})
