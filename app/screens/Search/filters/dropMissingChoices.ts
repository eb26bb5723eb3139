import type { SearchFilter } from 'app/records/search/searchFilter'
import { filterSelector } from 'app/records/search/searchSelectors'
import { toggleFilter } from 'app/screens/Search/toggleFilter'
import type { RootState } from 'app/session/rootState'
import { checklists } from './checklists'

/**
 * Removes choices that the activity's filter lists don't contain: the guest could neither see nor remove
 * them. Returns the same object if there are none.
 */
export function dropMissingChoices(state: RootState): SearchFilter {
  const missing = Object.entries(checklists).flatMap(
    ([section, { selectOptions, selectChosen }]) => {
      const known = new Set(selectOptions(state)?.map(({ name }) => name))
      const choices = selectChosen(state).filter(({ name }) => !known.has(name))
      return choices.map(({ name }) => ({ section, name }))
    },
  )
  return missing.reduce(
    (filter, { section, name }) => ({
      ...filter,
      ...toggleFilter(filter, section, name, ''),
      ...(filter.imageFilters.includes(name) && toggleFilter(filter, 'imageFilters', name, '')),
    }),
    filterSelector(state),
  )
}
