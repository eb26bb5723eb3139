import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import {
  selectIsListingFavorited,
  selectIsWaitingForSheet,
} from 'app/records/boards/boardsSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { FavoriteButton } from './FavoriteButton'
import { useSaveListing } from './useSaveListing'

type Props = {
  listingId: string
  /** Empty when the listing has no picture. */
  imageId: string
  title: string
  origin?: string
  beforeFavoritePress?: () => void
}

/** The heart of a listing, filled if the listing is on any of the user's boards. */
export function ListingCardFavorite({
  listingId,
  imageId,
  title,
  origin,
  beforeFavoritePress,
}: Props) {
  const isSelected = useAppSelector(selectIsListingFavorited(listingId))
  const isLoading = useAppSelector(selectIsWaitingForSheet(listingId))
  const save = useSaveListing({ id: listingId, imageId, name: title }, origin)
  return (
    <FavoriteButton
      title={title}
      isSelected={isSelected}
      isLoading={isLoading}
      testID={resolveTestID(testIDs.components.favoriteButton)}
      onToggle={() => {
        beforeFavoritePress?.()
        save()
      }}
    />
  )
}
