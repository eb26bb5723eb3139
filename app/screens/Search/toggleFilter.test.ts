/*
 * Checks the partial filter that `toggleFilter` returns when an option is added or removed. The
 * results hold just the changed fields, so they have to be merged into the filter before the next
 * call.
 */
import { initialFilter } from 'app/records/search/searchFilter'
import { toggleFilter } from './toggleFilter'

test('choosing an option twice leaves the others as they were', () => {
  const bar = { name: 'bar', display_name: 'Bar' }
  const filter = { ...initialFilter, spaceTypes: [bar] }
  const chosen = toggleFilter(filter, 'spaceTypes', 'loft', 'Loft')
  expect(chosen).toEqual({ spaceTypes: [bar, { name: 'loft', display_name: 'Loft' }] })
  expect(toggleFilter({ ...filter, ...chosen }, 'spaceTypes', 'loft', 'Loft')).toEqual({
    spaceTypes: [bar],
  })
  // A field that a stored filter may lack, and the one that holds plain names.
  expect(toggleFilter(filter, 'keywords', 'piano', 'piano').keywords).toHaveLength(1)
  // Image filters are stored as bare names, so the display name is dropped.
  expect(toggleFilter(filter, 'imageFilters', 'pool', 'Pool')).toEqual({ imageFilters: ['pool'] })
})

test('photos that show a feature show the cover again once the feature is no longer chosen', () => {
  const imageFilters = ['pool', 'garden']
  const filter = { ...initialFilter, imageFilters, imageFilterSelected: 'pool' }
  // 'garden' isn't the selected feature, so `imageFilterSelected` is absent from the result and
  // keeps its value when merged.
  expect(toggleFilter(filter, 'imageFilters', 'garden', '')).toEqual({ imageFilters: ['pool'] })
  expect(toggleFilter(filter, 'imageFilters', 'pool', '')).toEqual({
    imageFilters: ['garden'],
    imageFilterSelected: 'default',
  })
})
