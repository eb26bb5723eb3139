import { ScreenKeys } from 'app/analytics/screenKeys'
import { Navigate, navigationRef } from 'app/navigation/navigationService'

/** Opens the page of a listing on the board, from which the way back leads to the board. */
export function openListingOfBoard(externalId: string, listingId: string | null) {
  const params = { _id: listingId, externalId, from: ScreenKeys.BoardScreen }
  // On the way to the tabs a board from a link would close, with its map and any form below it.
  const isAboveTabs = (navigationRef.getRootState()?.index ?? 0) > 0
  if (isAboveTabs) Navigate('ListingScreenMessages', params)
  else Navigate('TabStack', { screen: 'Search', params: { screen: 'ListingScreen', params } })
}
