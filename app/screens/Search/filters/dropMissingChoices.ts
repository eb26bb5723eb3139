import type { SearchFilter } from 'app/records/search/searchFilter'
import { filterSelector } from 'app/records/search/searchSelectors'
import { toggleFilter } from 'app/screens/Search/toggleFilter'
import type { RootState } from 'app/session/rootState'
import { checklists } from './checklists'

/**
 * The filter without what the activity's own lists lack: nobody could see that it is chosen, or take it
 * back. One that lacks nothing stays the same.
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
