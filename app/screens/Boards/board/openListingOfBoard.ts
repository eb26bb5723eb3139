import { ScreenKeys } from 'app/analytics/screenKeys'
import { Navigate, navigationRef } from 'app/navigation/navigationService'

/** Opens a listing of the board. Back returns to the board. */
export function openListingOfBoard(externalId: string, listingId: string | null) {
  const params = { _id: listingId, externalId, from: ScreenKeys.BoardScreen }
  // Navigating to the tabs would close a board that a link has opened above them, with its map and any form below.
  const isAboveTabs = (navigationRef.getRootState()?.index ?? 0) > 0
  if (isAboveTabs) Navigate('ListingScreenMessages', params)
  else Navigate('TabStack', { screen: 'Search', params: { screen: 'ListingScreen', params } })
}
