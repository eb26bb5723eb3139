/*
 * Renders one space as a card: its title with a menu button, its address line, and a tile for each
 * entry of `listingTypes`. The tiles follow that fixed table and not the listings, so a use type
 * without a listing still gets its tile. A press on a tile goes to the listing's properties or,
 * where there is no listing, to the spaces URL. The menu works through the store: the space is
 * chosen there first, and then the sheet opens.
 */
import { StyleSheet, Text, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { MenuActions } from 'app/components/buttons/MenuActions'
import { openGenericSheet } from 'app/components/sheets/genericSheet'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { Navigate } from 'app/navigation/navigationService'
import { UseType } from 'app/records/listings/useTypes'
import { changeSpace } from 'app/screens/EditListing/editSpaceNicknameSlice'
import { getEventFaqRequest } from 'app/screens/EditListing/eventFaq/eventFaqSlice'
import { useLinking } from 'app/services/links/useLinking'
import type { OwnerListing, Space as SpaceRecord } from 'app/services/profile/profile'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { ListingTile } from './ListingTile'
import { listingTypes } from './listingTypes'
import { SpaceMenuBottomModal } from './SpaceMenuBottomModal'

const ids = testIDs.screens.mySpaces

/** The sheet options of the menus of spaces and listings. */
export const spaceMenuSheet = { containerStyle: { minHeight: 150 } }

type Props = { space: SpaceRecord; listings: OwnerListing[] }

export function SpaceCard({ space, listings }: Props) {
  const dispatch = useDispatch()
  const { openSpacesURL } = useLinking()
  const { _id: spaceId, title = '', city, state, zip } = space
  // The `listings` prop may hold those of other spaces too, so they are narrowed to this one by
  // the parent's id.
  const own = listings.filter(({ parentSpaceId }) => parentSpaceId === spaceId)

  const openMenu = () => {
    // `SpaceMenuBottomModal` gets no props, so the space has to be in the store before the sheet
    // offers to edit it.
    dispatch(changeSpace(spaceId))
    openGenericSheet(<SpaceMenuBottomModal />, spaceMenuSheet)
  }
  const open = (listingId: string, useType: UseType, listingType: string) => {
    // The FAQ is requested by the id of the space, not of the listing, and before navigating, so
    // that the request is already on its way when the screen opens.
    if (useType === UseType.Event) dispatch(getEventFaqRequest(spaceId))
    Navigate('ListingPropertiesScreen', { spaceId, listingId, listingType })
  }
  return (
    <View testID={resolveTestID(ids.spaceListingContainer)}>
      <View style={styles.header}>
        <Text
          role="heading"
          aria-level={2}
          numberOfLines={1}
          style={styles.title}
          testID={resolveTestID(ids.spaceTitleLabel)}
        >
          {title}
        </Text>
        <MenuActions onActionPress={openMenu} />
      </View>
      <Text style={styles.address} testID={resolveTestID(ids.spaceListingAddressLabel)}>
        {[city, state, zip].filter(Boolean).join(' ')}
      </Text>
      <View style={styles.listings}>
        {listingTypes.map((type) => {
          // With a meeting listing alone, the meeting tile opens it, while the production and
          // event tiles get `undefined` and lead to the URL. `find` takes the first match, so a
          // tile stands for one listing at most.
          const listing = own.find(({ use_type }) => use_type === type.useType)
          // The localized name is also passed on as the `listingType` of the next screen, so that
          // parameter is a text for display and not a stable key.
          const name = localized(`screens.my_spaces.space_item.${type.title}`)
          return (
            <ListingTile
              key={type.useType}
              listing={listing}
              type={type}
              onPress={() => (listing ? open(listing._id, type.useType, name) : openSpacesURL())}
            />
          )
        })}
      </View>
    </View>
  )
}

const { corvantiaHeadlines, corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  title: { ...corvantiaHeadlines.H6, flexShrink: 1 },
  address: { ...corvantiaTypography.Small, color: colorTokens.gray600, marginTop: 4 },
  listings: { gap: 24, marginTop: 24 },
})
