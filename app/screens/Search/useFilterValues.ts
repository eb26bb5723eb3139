import { useDispatch } from 'react-redux'
import { useAppSelector } from 'app/store/useAppSelector'
import { selectAllFiltersDictionary } from './derivedSearchSelectors'
import { toggleFilter } from './toggleFilter'
import * as search from './searchSelectors'
import { postFiltersRequest } from './searchSlice'

/** The options of the filter sections, those chosen, and the way to choose one. */
export function useFilterValues() {
  const dispatch = useDispatch()
  const filter = useAppSelector(search.filterSelector)
  const filterMap = useAppSelector(selectAllFiltersDictionary)

  const updateFilters = (section: string, name: string, displayName: string) =>
    dispatch(postFiltersRequest(toggleFilter(filter, section, name, displayName)))

  return {
    featureList: useAppSelector(search.selectAllAmenityFilters) ?? [],
    spaceTypesList: useAppSelector(search.selectAllSpaceTypeFilters) ?? [],
    stylesList: useAppSelector(search.selectAllStyleFilters) ?? [],
    indoorList: useAppSelector(search.selectAllIndoorFilters) ?? [],
    outdoorList: useAppSelector(search.selectAllOutdoorFilters) ?? [],
    selectedIndoorList: filter.indoors ?? [],
    selectedOutdoorList: filter.outdoors ?? [],
    selectedSpaceTypesList: filter.spaceTypes ?? [],
    selectedStylesList: filter.styles ?? [],
    selectedFeaturesList: filter.features ?? [],
    selectedKeywordsList: filter.keywords ?? [],
    filterMap,
    updateFilters,
    toggleSelection: (section: string, name: string) =>
      updateFilters(section, name, filterMap[name]?.display_name ?? name),
  }
}
