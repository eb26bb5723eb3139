/*
 * Renders a pressable row with an icon, a label and either a text or an arrow at its end. Pressing
 * it opens the secondary editor screen for `add_edit_amenity`, with the ids of the listing and its
 * space. Whether that means adding or editing depends only on `amenity`: without it, the amenity's
 * id and name are passed as undefined.
 */
import { StyleSheet, Text, type StyleProp, type TextStyle } from 'react-native'
import { ExperiencesIcon, ForwardArrowIcon } from 'app/icons/namedIcons'
import { Navigate } from 'app/navigation/navigationService'
import { TouchableOpacity } from 'app/platform/views/touchable'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'
import type { SelectedAmenity } from './amenities'

type Props = {
  label: string
  /**
   * Applied after the row's own label style, so it wins where both set a property.
   */
  labelStyle?: StyleProp<TextStyle>
  /**
   * Supplies both ids of the route: its own `_id` and its `parentSpaceId`.
   */
  listing: ListingDetails
  /** The custom amenity to edit. Without one the editor adds a new one. */
  amenity?: SelectedAmenity
  /** Shown instead of the arrow. */
  buttonText?: string
}

/** Opens the editor of a custom amenity. */
export const AddEditCustomAmenity = ({
  listing,
  amenity,
  label,
  labelStyle,
  buttonText,
}: Props) => (
  <TouchableOpacity
    role="button"
    activeOpacity={opacityTokens.active}
    onPress={() =>
      Navigate('EditListingSettingsSecondaryScreen', {
        listingId: listing._id,
        spaceId: listing.parentSpaceId,
        sectionVariant: 'about',
        subsectionVariant: 'add_edit_amenity',
        amenityId: amenity?._id,
        amenityName: amenity?.name,
      })
    }
    style={styles.row}
  >
    <ExperiencesIcon color={colorTokens.gray900} />
    <Text style={[styles.label, labelStyle]}>{label}</Text>
    {buttonText ? (
      <Text style={legacyTheme.corvantiaTypography.Medium}>{buttonText}</Text>
    ) : (
      <ForwardArrowIcon width={10} height={18} />
    )}
  </TouchableOpacity>
)

/**
 * `flex: 1` lets the label take the free width, which pushes the button text or the arrow to the
 * row's end and makes a long label wrap instead of pushing it out.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 14, minHeight: 32 },
  label: { ...legacyTheme.corvantiaHeadlines.H6, flex: 1 },
})
