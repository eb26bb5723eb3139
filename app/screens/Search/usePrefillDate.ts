import { useStore } from 'react-redux'
import {
  selectHasAvailabilityFilter,
  selectPrefilledDate,
} from 'app/records/search/searchSelectors'
import { clearPrefilledDate, setPrefilledDate } from 'app/records/search/searchSlice'
import type { ListingCardModel } from 'app/services/listings/convertListingItemProps'
import type { RootState } from 'app/session/rootState'
import { getPrefilledDate } from './prefilledDate'

/** Lets the booking calendar of a found listing start at the day that it was found for. */
export function usePrefillDate() {
  // Read at the press, so that a change of the dates draws no row again.
  const { getState, dispatch } = useStore<RootState>()
  return ({ availabilityHits }: Pick<ListingCardModel, 'availabilityHits'>) => {
    const state = getState()
    const date = selectHasAvailabilityFilter(state) && getPrefilledDate(availabilityHits)
    if (date) dispatch(setPrefilledDate(date))
    // The day of a listing opened earlier, under other dates.
    else if (selectPrefilledDate(state)) dispatch(clearPrefilledDate())
  }
}
