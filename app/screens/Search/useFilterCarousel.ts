/*
 * Supplies the suggested filters and the handler for a tap on one. A tap computes the change from
 * the current filter, stores it and then starts a search, in that order.
 */
import { useStore } from 'react-redux'
import { filterSelector } from 'app/records/search/searchSelectors'
import { postFiltersRequest, type FilterOption } from 'app/records/search/searchSlice'
import type { RootState } from 'app/session/rootState'
import { useAppSelector } from 'app/session/useAppSelector'
import { selectCarouselAmenityFilters, selectCarouselFilters } from './derivedSearchSelectors'
import { IMAGE_FILTER_SECTIONS } from './filterSections'
import { toggleFilter } from './toggleFilter'
import { useSearch } from './useSearch'

/** Suggestions get their names and sections from the filter lists, and are hidden until those have loaded. */
const named = (options: FilterOption[]) => options.filter(({ display_name }) => display_name)

/** The suggested filters over the results. Choosing one searches again. */
export function useFilterCarousel() {
  // Reading from the store directly doesn't subscribe the component to the filter.
  const store = useStore<RootState>()
  const { performSearch } = useSearch()

  const toggleCarouselSelection = (
    section: string,
    { name, display_name }: { name: string; display_name: string },
  ) => {
    // Read at the time of the tap, so a second quick tap builds on the first.
    const filter = filterSelector(store.getState())
    // An option from an image section changes two fields, its own section and `imageFilters`, in
    // one dispatch.
    store.dispatch(
      postFiltersRequest({
        ...toggleFilter(filter, section, name, display_name),
        ...(IMAGE_FILTER_SECTIONS.includes(section) &&
          toggleFilter(filter, 'imageFilters', name, display_name)),
      }),
    )
    // The dispatch above is synchronous, so the store already holds the new choice here.
    performSearch({ resetMap: false })
  }

  return {
    toggleCarouselSelection,
    amenitiesSectionList: named(useAppSelector(selectCarouselAmenityFilters)),
    suggestedFilters: named(useAppSelector(selectCarouselFilters)),
  }
}
