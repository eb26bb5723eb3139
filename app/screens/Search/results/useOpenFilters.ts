import { useStore } from 'react-redux'
import { Navigate } from 'app/navigation/navigationService'
import { selectHasActivityFilters } from 'app/records/search/searchedActivity'
import { getAllFiltersRequest } from 'app/records/search/searchSlice'
import { searchListingsPricesRequest } from 'app/screens/Search/searchListingsPricesSlice'
import type { RootState } from 'app/session/rootState'

/** Opens the filters, whose price range needs the prices of the current search. */
export function useOpenFilters() {
  const { dispatch, getState } = useStore<RootState>()
  return () => {
    Navigate('FilterScreen')
    dispatch(searchListingsPricesRequest())
    // The results screen has requested the options, but that may have failed.
    if (!selectHasActivityFilters(getState())) dispatch(getAllFiltersRequest())
  }
}
