/*
 * Gives components two callbacks that change the search filter. `toggleSelection` finds an
 * option's label and hands over to `updateFilters`, which passes the current filter through
 * `toggleFilter` and dispatches the result.
 */
import { useStore } from 'react-redux'
import { filterSelector } from 'app/records/search/searchSelectors'
import { postFiltersRequest } from 'app/records/search/searchSlice'
import type { RootState } from 'app/session/rootState'
import { selectAllFiltersDictionary } from './derivedSearchSelectors'
import { toggleFilter } from './toggleFilter'

/** Callbacks that toggle filter options. They read the store when called, which causes no re-renders. */
export function useFilterChoice() {
  const store = useStore<RootState>()

  const updateFilters = (section: string, name: string, displayName: string) => {
    // Read at call time, so a second toggle builds on the filter left by the first.
    const current = filterSelector(store.getState())
    store.dispatch(postFiltersRequest(toggleFilter(current, section, name, displayName)))
  }

  const toggleSelection = (section: string, name: string) => {
    // An option missing from the dictionary is labelled with its own `name`.
    const option = selectAllFiltersDictionary(store.getState())[name]
    updateFilters(section, name, option?.display_name ?? name)
  }
  return { updateFilters, toggleSelection }
}
