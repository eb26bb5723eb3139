/*
 * Checks the grouping of server filters into fixed lists, and the text of the button that counts
 * results.
 */
import { localizeAllFilters, localizeNumberOfSpaces } from './filterLabels'
import { localized, localizedWithArgs } from './localized'

test('localizes filters, and keeps the server’s name if there is no text', () => {
  const unknown = { canonical_id: 'no-such-thing', display_name: 'no such thing', rank: 3 }
  // `others` is not one of the known lists, so it is dropped, while null and absent lists both
  // become empty arrays.
  const filters = { amenities: [unknown], styles: null, others: [unknown] }
  expect(localizeAllFilters(filters)).toEqual({
    space_types: [],
    production_features: [],
    indoor_features: [],
    outdoor_features: [],
    amenities: [{ ...unknown, display_name: 'No such thing', name: 'no-such-thing' }],
    styles: [],
    ranked_space_types: [],
  })
})

test('counts results', () => {
  // Counts above 2 share the plural key, an undefined count is read as 2, and -1 finds no key and
  // gives an empty string.
  expect([0, 1, 57, undefined, -1].map(localizeNumberOfSpaces)).toEqual([
    localized('filter.button.no_spaces'),
    localizedWithArgs('filter.button.view_space', 1),
    localizedWithArgs('filter.button.view_spaces', 57),
    localizedWithArgs('filter.button.view_spaces', 2),
    '',
  ])
})
