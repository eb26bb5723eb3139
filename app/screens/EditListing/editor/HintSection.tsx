/*
 * Draws a fixed, localized hint beside an icon, with no props or state.
 */
import { StyleSheet, View } from 'react-native'
import { HintText } from 'app/components/text/HintText'
import { localized } from 'app/i18n/localized'
import { CrossedEyeIcon } from 'app/icons/namedIcons'
import { colorTokens } from 'app/theme/colorTokens'
import { radiusTokens } from 'app/theme/radiusTokens'

/** Says that only guests who have booked see what the host writes here. */
export const HintSection = () => (
  <View style={styles.pill}>
    <CrossedEyeIcon />
    <HintText style={styles.text}>
      {localized('screens.edit_listing.hints.hidden_until_booked')}
    </HintText>
  </View>
)

/**
 * `alignSelf` keeps the pill as wide as its content instead of stretching it across the column,
 * and `flexShrink` lets a long translation wrap beside the icon.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 8,
    marginTop: 10,
    paddingHorizontal: 5,
    borderRadius: radiusTokens.rounded6,
    backgroundColor: colorTokens.gray100,
  },
  text: { maxWidth: '100%', flexShrink: 1 },
})
