/*
 * Drives `useMapMoves` through a guest's session with fake timers: fitting to the pins, a move, a
 * search and a reset.
 */
import { act, renderHook } from '@testing-library/react'
import { useMapMoves } from './useMapMoves'

beforeEach(() => void jest.useFakeTimers())
afterEach(() => void jest.useRealTimers())

const region = (latitude: number) => ({
  latitude,
  longitude: -122.42,
  latitudeDelta: 0.1,
  longitudeDelta: 0.1,
})

test('the search is offered after the guest has moved the map, until it starts or the map is reset', () => {
  const { result, rerender } = renderHook(({ results, isReset }) => useMapMoves(results, isReset), {
    initialProps: { results: 'of the place', isReset: false },
  })
  // 1000 ms outlasts the 500 ms debounce, and `act` applies the state that the timer sets.
  const settle = () => act(() => void jest.advanceTimersByTime(1000))
  result.current.handleMapReady()
  // Latitude 37 is only remembered; 37.1 starts the timer that ends the fitting.
  for (const latitude of [37, 37.1]) result.current.handleRegionChange(region(latitude), true)
  settle()

  result.current.handleRegionChange(region(37.2), false)
  // Results that arrive during the debounce don't cancel the pending offer.
  rerender({ results: 'of the place, with a heart', isReset: false })
  settle()
  expect(result.current.isSearchOffered).toBe(true)

  result.current.handleRegionChange(region(37.3), false)
  // The region is current even before the debounce ends.
  expect(result.current.takeRegion()).toEqual(region(37.3))
  rerender({ results: 'of this area', isReset: false })
  settle()
  expect(result.current.isSearchOffered).toBe(false)

  result.current.handleRegionChange(region(37.4), false)
  rerender({ results: 'of this area', isReset: true })
  settle()
  expect(result.current.isSearchOffered).toBe(false)
})
