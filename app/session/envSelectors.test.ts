/*
 * Checks the activity suggestions and the ordering of metros by running the selectors on hand-made
 * states that hold only the fields they read.
 */
import {
  createFilteredActivitiesSelector,
  selectClosestLocationToCurrent,
  selectSortedDefaultLocations,
} from './envSelectors'
import type { RootState } from './rootState'

const activity = (dropdown: string) => ({ dropdown, id: dropdown })
const metro = (city: string, latitude: number, longitude: number) => ({
  city,
  map_center: { latitude, longitude },
})
const stateWith = (location: object | null, metros?: object[]) =>
  ({ env: { env: { metros } }, user: { location } }) as unknown as RootState

test.each([
  ['ph', '', ['Photo Shoot', 'Day Of Photography']],
  ['photo shoot', 'Photo Shoot', ['Photo Shoot']],
  ['Photo Shoot', 'Photo Shoot', []],
  ['', '', []],
  ['photoshoots ', '', ['Photo Shoot']],
  ['dinx', '', []],
])('"%s" typed into a field with "%s" suggests %j', (query, current, suggestions) => {
  // "Photo Shoot" occurs twice and after "Day Of Photography", so the "ph" row shows that
  // duplicates merge and that a title starting with the query goes first.
  const activities = ['Day Of Photography', 'Photo Shoot', 'Dinner', 'Photo Shoot'].map(activity)
  const select = createFilteredActivitiesSelector(() => activities)
  expect(select({} as RootState, query, current).map(({ title }) => title)).toEqual(suggestions)
})

test('metros are sorted by distance; San Francisco is the fallback for an unknown position', () => {
  const metros = [metro('London', 51.5, -0.12), metro('Oakland', 37.8, -122.27)]
  const cities = (state: RootState) => selectSortedDefaultLocations(state).map(({ city }) => city)
  // Reversed, the list starts with Oakland, so London can only come first through sorting.
  const inParis = stateWith({ latitude: 48.85, longitude: 2.35 }, [...metros].reverse())
  expect(cities(inParis)).toEqual(['London', 'Oakland'])
  expect(selectClosestLocationToCurrent(inParis)?.city).toBe('London')
  expect(cities(stateWith(null, metros))).toEqual(['London', 'Oakland'])
  // The fallback position 37.77, -122.43 is closest to Oakland, while the sorted list above has no
  // fallback and keeps the given order.
  expect(selectClosestLocationToCurrent(stateWith(null, metros))?.city).toBe('Oakland')
  expect(cities(stateWith(null))).toEqual([])
})
