import { useStore } from 'react-redux'
import { ScreenKeys } from 'app/analytics/screenKeys'
import { Navigate, navigationRef } from 'app/navigation/navigationService'
import { selectIsFormOpen } from 'app/services/forms/formsSlice'
import type { RootState } from 'app/session/rootState'

/** Opens the page of a listing on the board, from which the way back leads to the board. */
export function useOpenListingOfBoard(externalId: string) {
  const { getState } = useStore<RootState>()
  return (listingId: string | null) => {
    const params = { _id: listingId, externalId, from: ScreenKeys.BoardScreen }
    // A link may have put the board above a form, which would close on the way to the tabs, or lie there
    // between the space and the way back to the board.
    const above = navigationRef.getRootState()?.index ?? 0
    const mustStayAbove = above > 1 || (above === 1 && selectIsFormOpen(getState()))
    if (mustStayAbove) Navigate('ListingScreenMessages', params)
    else Navigate('TabStack', { screen: 'Search', params: { screen: 'ListingScreen', params } })
  }
}
