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

/** Starts searches, with the options of the current experiments. */
export function useSearch() {
  const { dispatch, getState } = useStore<RootState>()
  const { displayCarousel } = useContextualFiltersExperiment()
  const { isGeoExpansionEnabled } = useGeoExpansionExperiment()
  const { isSearchDeboostEnabled } = useSearchDeboostExperiment()
  const { isSearchRankingNewListingEnabled } = useSearchRankingNewListingExperiment()
  const { isSearchDatelessAvailabilityEnabled } = useSearchDatelessAvailabilityExperiment()
  const shouldSeeTotalPrice = useShouldSeeTotalPrice()

  /**
   * With `idle: false` the current results stay until the response arrives. If the filter has changed since,
   * a further page of the list becomes a new search.
   */
  const performSearch = (options: SearchRequestOptions = {}, { idle = true } = {}) => {
    const { mapViewport } = options.filter ?? filterSelector(getState())
    const isNewSearch = idle || (!options.fromMap && !selectIsFilterSearched(getState()))
    if (isNewSearch) dispatch(getSearchIdle())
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
        // Once the filters are cleared, the whole place is searched, not the visible region.
        resetMap: options.resetMap || !mapViewport,
      }),
    )
  }

  /** Searches the visible region of the map, given by its centre and its spans in degrees. */
  const performSearchByRegion = (
    latitude: number,
    longitude: number,
    latitudeDelta: number,
    longitudeDelta: number,
  ) => {
    if (!latitudeDelta) return
    const [halfHeight, halfWidth] = [latitudeDelta / 2, longitudeDelta / 2]
    dispatch(
      postFiltersRequest({
        mapViewport: [
          latitude + halfHeight,
          longitude - halfWidth,
          latitude - halfHeight,
          longitude + halfWidth,
        ],
      }),
    )
    performSearch({ fromMap: true }, { idle: false })
  }

  const navigateToSearchScreen = (params: SearchParams['SearchScreen'] = {}) => {
    performSearch({ resetMap: true })
    // Sends the request first: rendering the screen takes about as long as the response.
    setTimeout(() => Navigate('SearchScreen', params), 0)
  }

  return { performSearch, performSearchByRegion, navigateToSearchScreen }
}
