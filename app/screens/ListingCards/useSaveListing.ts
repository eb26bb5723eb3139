import { useDispatch } from 'react-redux'
import { actionTypes, changeSource } from 'app/analytics/analyticsSlice'
import { changeListing, type ListingToSave } from 'app/records/boards/allBoardsSlice'

/**
 * Starts saving a listing to boards, or removing it. The source is set first: a sign-up on the way
 * reports it.
 */
export function useSaveListing(listing: ListingToSave, origin: string | null = null) {
  const dispatch = useDispatch()
  return () => {
    dispatch(changeSource({ origin: origin ?? '', action: actionTypes.FavoriteListing }))
    dispatch(changeListing({ listing, origin }))
  }
}
