import { useDispatch } from 'react-redux'
import { Navigate } from 'app/navigation/navigationService'
import { searchListingsPricesRequest } from 'app/screens/Search/searchListingsPricesSlice'

/** Opens the filters, whose price range needs the prices of the current search. */
export function useOpenFilters() {
  const dispatch = useDispatch()
  return () => {
    Navigate('FilterScreen')
    dispatch(searchListingsPricesRequest())
  }
}
