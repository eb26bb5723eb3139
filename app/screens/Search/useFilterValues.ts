import { useStore } from 'react-redux'
import type { RootState } from 'app/session/rootState'
import { useAppSelector } from 'app/session/useAppSelector'
import { selectAllFiltersDictionary } from './derivedSearchSelectors'
import { toggleFilter } from './toggleFilter'
import * as search from './searchSelectors'
import { postFiltersRequest } from './searchSlice'

/** The options of the filter sections, those chosen, and the way to choose one. */
export function useFilterValues() {
  const store = useStore<RootState>()
  const filterMap = useAppSelector(selectAllFiltersDictionary)

  // Reads the filter when called: a section is then not redrawn for the choices of another one.
  const updateFilters = (section: string, name: string, displayName: string) => {
    const current = search.filterSelector(store.getState())
    store.dispatch(postFiltersRequest(toggleFilter(current, section, name, displayName)))
  }

  return {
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
    filterMap,
    updateFilters,
    toggleSelection: (section: string, name: string) =>
      updateFilters(section, name, filterMap[name]?.display_name ?? name),
  }
}
