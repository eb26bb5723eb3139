/*
 * Supplies the filter sections with their options, the current choices and the callbacks that
 * change them. `useFilterValues` subscribes to the store and so re-renders its component when one
 * of the selected values changes. `useFilterChoice` only holds the store, which suits a component
 * that toggles options without showing them. Both callbacks end in `postFiltersRequest`.
 */
import { useStore } from 'react-redux'
import type { RootState } from 'app/session/rootState'
import { useAppSelector } from 'app/session/useAppSelector'
import { selectAllFiltersDictionary } from './derivedSearchSelectors'
import { toggleFilter } from './toggleFilter'
import * as search from 'app/records/search/searchSelectors'
import { postFiltersRequest } from 'app/records/search/searchSlice'

/** The ways to choose an option. What they need is read when called, so that nothing is redrawn for it. */
export function useFilterChoice() {
  const store = useStore<RootState>()

  const updateFilters = (section: string, name: string, displayName: string) => {
    const current = search.filterSelector(store.getState())
    // `toggleFilter` gets the whole current filter, so a filter captured during an earlier render
    // would drop the choices made since.
    store.dispatch(postFiltersRequest(toggleFilter(current, section, name, displayName)))
  }

  const toggleSelection = (section: string, name: string) => {
    // The dictionary is keyed by `name`. Without an entry, or without a `display_name`, the name
    // itself serves as the label.
    const option = selectAllFiltersDictionary(store.getState())[name]
    updateFilters(section, name, option?.display_name ?? name)
  }
  return { updateFilters, toggleSelection }
}

/** The options of the filter sections, those chosen, and the ways to choose one. */
export function useFilterValues() {
  // The fallbacks let callers map over the lists without a check; `filterMap` has none.
  return {
    ...useFilterChoice(),
    filterMap: useAppSelector(selectAllFiltersDictionary),
    featureList: useAppSelector(search.selectAllAmenityFilters) ?? [],
    spaceTypesList: useAppSelector(search.selectAllSpaceTypeFilters) ?? [],
    stylesList: useAppSelector(search.selectAllStyleFilters) ?? [],
    indoorList: useAppSelector(search.selectAllIndoorFilters) ?? [],
    outdoorList: useAppSelector(search.selectAllOutdoorFilters) ?? [],
    selectedIndoorList: useAppSelector(search.selectFilterIndoors) ?? [],
    selectedOutdoorList: useAppSelector(search.selectFilterOutdoors) ?? [],
    selectedSpaceTypesList: useAppSelector(search.selectFilterSpaceTypes) ?? [],
    selectedStylesList: useAppSelector(search.selectFilterStyles) ?? [],
    selectedFeaturesList: useAppSelector(search.selectFilterFeatures) ?? [],
    selectedKeywordsList: useAppSelector(search.selectFilterKeywords) ?? [],
  }
}
