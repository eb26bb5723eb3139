/*
 * Draws static grey shapes for a search field, a row of chips and three cards, hidden from screen
 * readers by `aria-hidden`. It takes no props and loads nothing.
 */
import { StyleSheet, View } from 'react-native'
import { colorTokens } from 'app/theme/colorTokens'
import { radiusTokens } from 'app/theme/radiusTokens'

/** A skeleton of the home screen, behind the maintenance dialog. */
export const AppSkeleton = () => (
  <View style={styles.screen} aria-hidden>
    <View style={styles.search} />
    <View style={styles.row}>
      {[72, 96, 64, 84].map((width, index) => (
        <View key={index} style={[styles.chip, { width }]} />
      ))}
    </View>
    {[0, 1, 2].map((card) => (
      <View key={card} style={styles.card}>
        <View style={styles.picture} />
        <View style={[styles.line, { width: '62%' }]} />
        <View style={[styles.line, { width: '38%' }]} />
      </View>
    ))}
  </View>
)

/**
 * The content is 972 high: 64 of padding, 52 and 32 for search and chips, 3 × 248 for the cards
 * and 4 × 20 between the five blocks. On a lower screen `overflow` cuts off the rest. A card is
 * 200 + 14 + 14 with two gaps of 10.
 */
const styles = StyleSheet.create({
  screen: {
    ...StyleSheet.absoluteFill,
    overflow: 'hidden',
    paddingTop: 64,
    paddingHorizontal: 20,
    gap: 20,
    backgroundColor: colorTokens.gray100,
  },
  search: {
    height: 52,
    borderRadius: radiusTokens.roundedCircular,
    backgroundColor: colorTokens.gray300,
  },
  row: { flexDirection: 'row', gap: 10 },
  chip: {
    height: 32,
    borderRadius: radiusTokens.roundedCircular,
    backgroundColor: colorTokens.gray300,
  },
  card: { gap: 10 },
  picture: {
    height: 200,
    borderRadius: radiusTokens.rounded12,
    backgroundColor: colorTokens.gray300,
  },
  line: { height: 14, borderRadius: radiusTokens.rounded4, backgroundColor: colorTokens.gray300 },
})
