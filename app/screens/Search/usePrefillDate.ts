import { useStore } from 'react-redux'
import {
  filterSelector,
  selectHasAvailabilityFilter,
  selectPrefilledDate,
} from 'app/records/search/searchSelectors'
import { clearPrefilledDate, setPrefilledDate } from 'app/records/search/searchSlice'
import type { ListingCardModel } from 'app/services/listings/convertListingItemProps'
import type { RootState } from 'app/session/rootState'
import { getPrefilledDate } from './prefilledDate'

/** Prefills the booking calendar of a listing with the day for which the search found it. */
export function usePrefillDate() {
  // Read on tap, so that a change of the dates doesn't re-render the rows.
  const { getState, dispatch } = useStore<RootState>()
  return ({ id, availabilityHits }: Pick<ListingCardModel, 'id' | 'availabilityHits'>) => {
    const state = getState()
    const date = selectHasAvailabilityFilter(state) && getPrefilledDate(availabilityHits)
    const { isPreselected } = filterSelector(state).calendar
    if (id && date) dispatch(setPrefilledDate({ ...date, listingId: id, isPreselected }))
    // The stored day belongs to a listing that was opened earlier, with other dates.
    else if (selectPrefilledDate(state)) dispatch(clearPrefilledDate())
  }
}
