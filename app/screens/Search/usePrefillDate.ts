import { useStore } from 'react-redux'
import { toReviewDates } from 'app/records/bookings/selectedDate'
import {
  filterSelector,
  selectHasAvailabilityFilter,
  selectPrefilledDate,
} from 'app/records/search/searchSelectors'
import {
  clearPrefilledDate,
  setPrefilledDate,
  type PrefilledDate,
} from 'app/records/search/searchSlice'
import type { ListingCardModel } from 'app/services/listings/convertListingItemProps'
import type { RootState } from 'app/session/rootState'
import { selectSearchedSlots } from './derivedSearchSelectors'
import { getPrefilledDate } from './prefilledDate'

/** Hours that nobody has turned follow the clock while the results are open. */
function followClock(found: PrefilledDate, state: RootState): PrefilledDate {
  const slots = selectSearchedSlots(state)
  const startIndex = slots.startTime?.time_index ?? 0
  const endIndex = slots.endTime?.time_index ?? 0
  if (!found.isPreselected || startIndex <= found.startTimeIndex) return found
  const { startTime, endTime } = toReviewDates(found.dateString, { startIndex, endIndex })
  return {
    ...found,
    // The search hasn't found the listing for these hours: the app asks whether it is free.
    listingId: '',
    startTime,
    endTime,
    startTimeIndex: startIndex,
    endTimeIndex: endIndex,
  }
}

/** Prefills the booking calendar of a listing with the day for which the search found it. */
export function usePrefillDate() {
  // Read on tap, so that a change of the dates doesn't re-render the rows.
  const { getState, dispatch } = useStore<RootState>()
  return ({ id, availabilityHits }: Pick<ListingCardModel, 'id' | 'availabilityHits'>) => {
    const state = getState()
    const date = selectHasAvailabilityFilter(state) && getPrefilledDate(availabilityHits)
    const { isPreselected } = filterSelector(state).calendar
    if (id && date) {
      dispatch(setPrefilledDate(followClock({ ...date, listingId: id, isPreselected }, state)))
    }
    // The stored day belongs to a listing that was opened earlier, with other dates.
    else if (selectPrefilledDate(state)) dispatch(clearPrefilledDate())
  }
}
