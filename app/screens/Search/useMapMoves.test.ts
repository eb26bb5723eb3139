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

/** A map that has shown its first results, and is then moved by its guest. */
function openMovedMap() {
  const { result, rerender } = renderHook(useMapMoves, { initialProps: ['first results'] })
  const moves = () => result.current
  const wait = () => act(() => void jest.advanceTimersByTime(1000))
  moves().startFollowing()
  for (const latitude of [37, 37.1]) moves().followRegion(region(latitude), true)
  wait()
  moves().followRegion(region(37.2), false)
  return { moves, wait, find: (results: string) => rerender([results]) }
}

test('a guest who moves the map can search there, also when results come meanwhile', () => {
  const { moves, wait, find } = openMovedMap()
  find('results of the area before')
  wait()
  expect(moves().isSearchOffered).toBe(true)

  expect(moves().takeRegion()).toEqual(region(37.2))
  find('results of this area')
  expect(moves().isSearchOffered).toBe(false)
})

test.each([
  ['searched at once', (moves: ReturnType<typeof useMapMoves>) => moves.takeRegion()],
  // The map tells where it starts from, and of the rest only in the end.
  ['left by the app', (moves) => moves.followRegion(region(37.2), true)],
])('an area that is %s is not offered', (_how, leave) => {
  const { moves, wait } = openMovedMap()
  leave(moves())
  wait()
  expect(moves().isSearchOffered).toBe(false)
})
