import { StyleSheet, Text, TouchableOpacity, type StyleProp, type TextStyle } from 'react-native'
import { ExperiencesIcon, ForwardArrowIcon } from 'app/icons/namedIcons'
import { Navigate } from 'app/navigation/navigationService'
import { legacyTheme } from 'app/theme/legacyTheme'

type Props = {
  label: string
  labelStyle?: StyleProp<TextStyle>
  /** The host's own amenity to change; null adds another one. */
  amenityId: string | null
  /** Stands in the place of the arrow. */
  buttonText?: string
}

/** Leads to the editor of an amenity that the host names. */
export const AddEditCustomAmenity = ({ label, labelStyle, amenityId, buttonText }: Props) => (
  <TouchableOpacity
    role="button"
    activeOpacity={legacyTheme.opacity.active}
    onPress={() =>
      Navigate('EditListingSettingsSecondaryScreen', {
        sectionVariant: 'about',
        subsectionVariant: 'add_edit_amenity',
        amenityId,
        isAddLabel: !amenityId,
      })
    }
    style={styles.row}
  >
    <ExperiencesIcon color={legacyTheme.colors.gray900} />
    <Text style={[styles.label, labelStyle]}>{label}</Text>
    {buttonText ? (
      <Text style={legacyTheme.corvantiaTypography.Medium}>{buttonText}</Text>
    ) : (
      <ForwardArrowIcon width={10} height={18} />
    )}
  </TouchableOpacity>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 14, minHeight: 32 },
  label: { ...legacyTheme.corvantiaHeadlines.H6, flex: 1 },
})
