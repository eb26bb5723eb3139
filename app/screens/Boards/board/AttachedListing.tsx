import { View } from 'react-native'
import { originTypes } from 'app/analytics/analyticsSlice'
import { ScreenKeys } from 'app/analytics/screenKeys'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { Navigate } from 'app/navigation/navigationService'
import type { AttachedListingRecord } from 'app/screens/Boards/boardAttachments'
import { ListingCard } from 'app/screens/ListingCards/ListingCard'

type Properties = {
  item: AttachedListingRecord
  /** The board to which the listing's page returns. */
  externalId: string
}

/** A listing of the open board. */
export function AttachedListing({ item: { listing }, externalId }: Properties) {
  const open = () =>
    Navigate('TabStack', {
      screen: 'Search',
      params: {
        screen: 'ListingScreen',
        params: { _id: listing.id, externalId, from: ScreenKeys.BoardScreen },
      },
    })
  return (
    <View testID={resolveTestID(testIDs.screens.board.boardListingCardContainer)}>
      <ListingCard listing={listing} origin={originTypes.BoardScreen} onPress={open} />
    </View>
  )
}
