/*
 * Renders a tappable row with a picture and a title on the left, and a status and a chevron on the
 * right. With a listing it shows the title of the type and the listing's first photo; without one
 * it shows the text that invites the host to add it. The icon of the type stands in if there is no
 * photo. The row keeps no state and leaves the effect of a tap to its parent.
 */
import { StyleSheet, Text, View } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { ChevronRightIcon } from 'app/icons/namedIcons'
import { TouchableOpacity } from 'app/platform/views/touchable'
import type { OwnerListing } from 'app/services/profile/profile'
import { legacyTheme } from 'app/theme/legacyTheme'
import { ListingAvatar } from './ListingAvatar'
import { ListingStatus } from './ListingStatus'
import type { ListingType } from './listingTypes'

const ids = testIDs.screens.mySpaces

/**
 * `type` is needed even with a listing, as the title and the fallback icon come from it. `onPress`
 * is called in both cases, so the parent has to tell them apart.
 */
type Props = { listing?: OwnerListing; type: ListingType; onPress: () => void }

/** A listing of a space, or the invitation to add one of this type. */
export const ListingTile = ({ listing, type, onPress }: Props) => (
  <TouchableOpacity
    role="button"
    activeOpacity={1}
    onPress={onPress}
    style={styles.row}
    testID={resolveTestID(ids.spaceListingActivityContainer)}
  >
    <View style={styles.content} testID={resolveTestID(ids.spaceLIstingContentContainer)}>
      <ListingAvatar source={listing?.images[0]?.urlSmall} FallbackImage={type.Icon} />
      <Text style={styles.title} testID={resolveTestID(ids.spaceListingTitleLabel)}>
        {localized(`screens.my_spaces.space_item.${listing ? type.title : type.enable}`)}
      </Text>
    </View>
    <View style={styles.action} testID={resolveTestID(ids.spaceListingActionContainer)}>
      {!!listing?.status && <ListingStatus status={listing.status} />}
      <ChevronRightIcon />
    </View>
  </TouchableOpacity>
)

/**
 * The content and its title may shrink, so a long title gives way to the status and the chevron.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  content: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 16 },
  title: { ...legacyTheme.corvantiaTypography.Regular, flexShrink: 1 },
  action: { flexDirection: 'row', alignItems: 'center', gap: 8 },
})
