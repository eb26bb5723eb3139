import { useStore } from 'react-redux'
import { filterSelector } from 'app/records/search/searchSelectors'
import { postFiltersRequest } from 'app/records/search/searchSlice'
import type { RootState } from 'app/session/rootState'
import { selectAllFiltersDictionary } from './derivedSearchSelectors'
import { toggleFilter } from './toggleFilter'

/** The ways to choose an option. What they need is read when called, so that nothing is redrawn for it. */
export function useFilterChoice() {
  const store = useStore<RootState>()

  const updateFilters = (section: string, name: string, displayName: string) => {
    const current = filterSelector(store.getState())
    store.dispatch(postFiltersRequest(toggleFilter(current, section, name, displayName)))
  }

  const toggleSelection = (section: string, name: string) => {
    const option = selectAllFiltersDictionary(store.getState())[name]
    updateFilters(section, name, option?.display_name ?? name)
  }
  return { updateFilters, toggleSelection }
}
