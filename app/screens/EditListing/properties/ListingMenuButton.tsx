/*
 * Puts the menu button of the listing screen together with the sheet it opens, taking the listing
 * and space ids from the route.
 */
import { useRoute, type RouteProp } from '@react-navigation/native'
import { useDispatch } from 'react-redux'
import { MenuActions } from 'app/components/buttons/MenuActions'
import { openGenericSheet } from 'app/components/sheets/genericSheet'
import type { EditListingParams } from 'app/screens/EditListing/editListingParams'
import { changeSpace } from 'app/screens/EditListing/editSpaceNicknameSlice'
import { spaceMenuSheet } from 'app/screens/EditListing/spaces/SpaceCard'
import { ListingMenuBottomModal } from './ListingMenuBottomModal'

export function ListingMenuButton() {
  const dispatch = useDispatch()
  const { listingId, spaceId } =
    useRoute<RouteProp<EditListingParams, 'ListingPropertiesScreen'>>().params
  const open = () => {
    // The menu receives only the listing's id, so the space whose nickname may be edited is set in
    // the store before the sheet opens.
    dispatch(changeSpace(spaceId))
    openGenericSheet(<ListingMenuBottomModal listingId={listingId} />, spaceMenuSheet)
  }
  return <MenuActions onActionPress={open} />
}
