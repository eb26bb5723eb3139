import { useStore } from 'react-redux'
import { getAnonymousId } from 'app/analytics/segmentClient'
import {
  useContextualFiltersExperiment,
  useGeoExpansionExperiment,
  useSearchDatelessAvailabilityExperiment,
  useSearchDeboostExperiment,
  useSearchRankingNewListingExperiment,
  useShouldSeeTotalPrice,
} from 'app/analytics/useExperimentValues'
import { Navigate } from 'app/navigation/navigationService'
import { filterSelector, selectIsFilterSearched } from 'app/records/search/searchSelectors'
import {
  getSearchIdle,
  getSearchRequest,
  postFiltersRequest,
  type SearchRequestOptions,
} from 'app/records/search/searchSlice'
import type { RootState } from 'app/session/rootState'
import type { SearchParams } from './searchParams'

const SEARCH_PAYLOAD = { size: 15, fromMap: false }
const MAP_PAGE = { size: 24, fromMap: true, from: 0 }

/** Starts searches, with the options that the experiments ask for. */
export function useSearch() {
  const { dispatch, getState } = useStore<RootState>()
  const { displayCarousel } = useContextualFiltersExperiment()
  const { isGeoExpansionEnabled } = useGeoExpansionExperiment()
  const { isSearchDeboostEnabled } = useSearchDeboostExperiment()
  const { isSearchRankingNewListingEnabled } = useSearchRankingNewListingExperiment()
  const { isSearchDatelessAvailabilityEnabled } = useSearchDatelessAvailabilityExperiment()
  const shouldSeeTotalPrice = useShouldSeeTotalPrice()

  /**
   * A search that is not idle first keeps the results shown until its answer comes. A further page
   * of the list has to be one of the same filter.
   */
  const performSearch = (options: SearchRequestOptions = {}, { idle = true } = {}) => {
    const { mapViewport } = options.filter ?? filterSelector(getState())
    const isAnew = idle || (!options.fromMap && !selectIsFilterSearched(getState()))
    if (isAnew) dispatch(getSearchIdle())
    dispatch(
      getSearchRequest({
        suggestFilters: displayCarousel,
        ...(options.fromMap ? MAP_PAGE : SEARCH_PAYLOAD),
        geoExp: isGeoExpansionEnabled ? 'variant' : 'control',
        ...(isSearchDeboostEnabled && { demote: true }),
        ...(isSearchRankingNewListingEnabled && { anon_id: getAnonymousId() }),
        ...(isSearchDatelessAvailabilityEnabled && { dateless_availability: true }),
        totalPrice: shouldSeeTotalPrice,
        ...options,
        // Once the filters are cleared, the whole place is searched, and no longer the part in view.
        resetMap: options.resetMap || !mapViewport,
      }),
    )
  }

  /** Searches the part of the map in view: its centre and its spans in degrees. */
  const performSearchByRegion = (
    latitude: number,
    longitude: number,
    latitudeDelta: number,
    longitudeDelta: number,
  ) => {
    if (!latitudeDelta) return
    const [tall, wide] = [latitudeDelta / 2, longitudeDelta / 2]
    dispatch(
      postFiltersRequest({
        mapViewport: [latitude + tall, longitude - wide, latitude - tall, longitude + wide],
      }),
    )
    performSearch({ fromMap: true }, { idle: false })
  }

  const navigateToSearchScreen = (params: SearchParams['SearchScreen'] = {}) => {
    performSearch({ resetMap: true })
    // The request leaves first: drawing the screen takes about as long as the answer.
    setTimeout(() => Navigate('SearchScreen', params), 0)
  }

  return { performSearch, performSearchByRegion, navigateToSearchScreen }
}
