/*
 * Renders the activity as one pressable row that opens `InquiryActivitySelector` for the listing.
 * It changes nothing itself: a new choice arrives through the `activity` prop.
 */
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native'
import { localized } from 'app/i18n/localized'
import { FlagIcon, ForwardArrowIcon } from 'app/icons/namedIcons'
import { Navigate } from 'app/navigation/navigationService'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'

type Props = {
  listingId: string
  activity: string
  /**
   * Applied after the row's own style, so it wins where both set the same property.
   */
  containerStyle?: StyleProp<ViewStyle>
}

/** The chosen activity, which links to the list of activities. */
export function SelectInquiryActivity({ listingId, activity, containerStyle }: Props) {
  const title = `${localized('form_placeholders.field_labels.planning_activity')}*`
  // An inquiry without an activity shows the prompt instead. The same value goes into the
  // `aria-label`, so a screen reader hears what is on display.
  const value = activity || localized('host_messages.activity.label')
  return (
    <TouchableOpacity
      role="button"
      aria-label={`${title} ${value}`}
      activeOpacity={opacityTokens.active}
      onPress={() => Navigate('InquiryActivitySelector', { listingId })}
      style={[styles.row, containerStyle]}
    >
      <View style={styles.icon}>
        <FlagIcon />
      </View>
      <View style={styles.texts}>
        <Text style={legacyTheme.corvantiaHeadlines.H6}>{title}</Text>
        <Text style={styles.value}>{value}</Text>
      </View>
      <ForwardArrowIcon color={colorTokens.gray700} />
    </TouchableOpacity>
  )
}

const { corvantiaTypography } = legacyTheme

/**
 * Icon and texts share the width left by the arrow 1 to 9: of 300, the icon's cell gets 30 and the
 * texts 270.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  icon: { flex: 1 },
  texts: { flex: 9, gap: 5 },
  value: { ...corvantiaTypography.Regular, color: colorTokens.gray700 },
})
