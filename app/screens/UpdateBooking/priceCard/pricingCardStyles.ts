/*
 * Collects the styles that the sections of the price card share, as one object of fixed styles and
 * a function.
 */
import { StyleSheet } from 'react-native'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'

const { corvantiaHeadlines, corvantiaTypography } = legacyTheme

/** The price card of a changed booking. */
export const pricingCardStyles = {
  // Depends on an argument, so it stands outside `StyleSheet.create`, which takes finished style
  // objects. The side margin is 0 when the listing is hidden, and 16 otherwise.
  container: (hidesListing: boolean) =>
    ({ flex: 1, marginVertical: 24, marginHorizontal: hidesListing ? 0 : 16 }) as const,
  ...StyleSheet.create({
    priceTitle: corvantiaHeadlines.H6,
    pricesContainer: { marginTop: 16 },
    line: { flexDirection: 'row', justifyContent: 'space-between', marginVertical: 4 },
    lineLabel: corvantiaTypography.Regular,
    dueNow: { ...corvantiaTypography.Medium, color: colorTokens.purple600 },
    accordionLines: { paddingHorizontal: 0, paddingTop: 4, paddingBottom: 8 },
    unpadded: { paddingHorizontal: 0 },
    processingLines: { paddingVertical: 8 },
    totalLine: { paddingBottom: 10 },
  }),
}
