/*
 * Draws the small purple bubbles that overlap the top right corner of a chip, one for a number and
 * one for a text. Both are built from a white ring around a coloured bubble and are positioned
 * absolutely, so they take no room in the chip's layout. Neither hides itself when empty; the
 * caller decides whether to render it.
 */
import { StyleSheet, Text, View } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { colorTokens } from 'app/theme/colorTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { typography } from 'app/theme/typography'

const ids = testIDs.screens.search

/** The number on the corner of a chip. */
export function PillCount({ count }: { count: number }) {
  return (
    <View
      style={[styles.ring, styles.countRing]}
      testID={resolveTestID(ids.numberOfSelectedFiltersContainer)}
    >
      <View style={styles.bubble}>
        <Text style={styles.count} testID={resolveTestID(ids.numberOfSelectedFiltersLabel)}>
          {count}
        </Text>
      </View>
    </View>
  )
}

/** The short text on the corner of a chip. */
export function PillBadge({ text }: { text: string }) {
  return (
    <View style={[styles.ring, styles.badgeRing]}>
      <View style={[styles.bubble, styles.badge]}>
        <Text style={styles.badgeText}>{text}</Text>
      </View>
    </View>
  )
}

/**
 * The ring is at least 25 wide and the bubble 22, which leaves a white edge of 1.5 on each side of
 * a short count. Negative offsets push the ring out over the chip's corner.
 */
const styles = StyleSheet.create({
  ring: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 25,
    minHeight: 25,
    borderRadius: radiusTokens.roundedCircular,
    backgroundColor: colorTokens.baseWhite,
  },
  countRing: { top: -9, right: -9 },
  badgeRing: { top: -11, right: -8, borderRadius: 10 },
  bubble: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 22,
    minHeight: 22,
    borderRadius: radiusTokens.roundedCircular,
    backgroundColor: colorTokens.purple700,
  },
  badge: { paddingHorizontal: 6 },
  count: { ...typography.caption2M, color: colorTokens.baseWhite, textAlign: 'center' },
  badgeText: {
    ...typography.caption1,
    color: colorTokens.baseWhite,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
})
