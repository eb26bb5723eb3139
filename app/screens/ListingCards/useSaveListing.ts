import { useDispatch } from 'react-redux'
import { actionTypes, changeSource } from 'app/analytics/analyticsSlice'
import { changeListing, type ListingToSave } from 'app/records/boards/allBoardsSlice'

/**
 * Returns a function that saves a listing to boards, or removes it. It sets the analytics source first: if the user
 * has to sign up before the save, the sign-up reports it.
 */
export function useSaveListing(listing: ListingToSave, origin: string | null = null) {
  const dispatch = useDispatch()
  return () => {
    dispatch(changeSource({ origin: origin ?? '', action: actionTypes.FavoriteListing }))
    dispatch(changeListing({ listing, origin }))
  }
}
