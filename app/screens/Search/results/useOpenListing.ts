import { useStore } from 'react-redux'
import { ScreenKeys } from 'app/analytics/screenKeys'
import { Navigate } from 'app/navigation/navigationService'
import { clearPrefilledDate, setPrefilledDate } from 'app/screens/NewBooking/bookingCalendarSlice'
import { selectPrefilledDate } from 'app/screens/NewBooking/newBookingSelectors'
import { getPrefilledDate } from 'app/screens/Search/prefilledDate'
import { selectHasAvailabilityFilter } from 'app/screens/Search/searchSelectors'
import type { ListingCardModel } from 'app/services/convertListingItemProps'
import type { RootState } from 'app/store/rootState'

/** Opens a found listing, whose booking calendar starts at the day that it was found for. */
export function useOpenListing() {
  // Read at the press, so that a change of the dates draws no row again.
  const { getState, dispatch } = useStore<RootState>()
  return ({ id, availabilityHits }: Pick<ListingCardModel, 'id' | 'availabilityHits'>) => {
    const state = getState()
    const date = selectHasAvailabilityFilter(state) && getPrefilledDate(availabilityHits)
    if (date) dispatch(setPrefilledDate(date))
    // The day of a listing opened earlier, under other dates.
    else if (selectPrefilledDate(state)) dispatch(clearPrefilledDate())
    Navigate('ListingScreen', { _id: id, from: ScreenKeys.Search })
  }
}
