/*
 * Draws a small purple pill with the localized label for something new.
 */
import { StyleSheet, Text, View } from 'react-native'
import { localized } from 'app/i18n/localized'
import { colorTokens } from 'app/theme/colorTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { typography } from 'app/theme/typography'

export const NewBadge = () => (
  <View style={styles.pill}>
    <Text style={styles.text}>{localized('search_screen.results.labels.filter_new_badge')}</Text>
  </View>
)

/**
 * Capitals come from the style, so the translation keeps its own case. `minHeight` lets the pill
 * grow with larger text.
 */
const styles = StyleSheet.create({
  pill: {
    alignSelf: 'center',
    justifyContent: 'center',
    minHeight: 24,
    paddingHorizontal: 8,
    borderRadius: radiusTokens.roundedCircular,
    backgroundColor: colorTokens.purple600,
  },
  text: { ...typography.caption1, color: colorTokens.baseWhite, textTransform: 'uppercase' },
})
