/*
 * Lays out the texts of a card in one line, after removing the empty ones, so that dots and
 * truncation depend on the visible texts alone.
 */
import { StyleSheet, Text, View } from 'react-native'
import { colorTokens } from 'app/theme/colorTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { typography } from 'app/theme/typography'

/** A row of texts with a dot between them. If there isn't enough space, the last one is truncated. */
export function generateDescriptionItems(texts: string[]) {
  // Filtering has to come before the indexes are read: ['', 'Boston'] becomes one item at index 0,
  // which gets no dot and, being the last, may shrink.
  const shown = texts.filter(Boolean)
  return (
    <View style={styles.row}>
      {shown.map((text, index) => (
        <View
          key={`${index}-${text}`}
          style={[styles.item, index === shown.length - 1 && styles.last]}
        >
          {index > 0 && <View style={styles.dot} />}
          <Text numberOfLines={1} style={[typography.body1, styles.last]}>
            {text}
          </Text>
        </View>
      ))}
    </View>
  )
}

/**
 * `last` follows `item` in the style array, so its flexShrink wins.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', minHeight: typography.body1.lineHeight },
  item: { flexDirection: 'row', alignItems: 'center', flexShrink: 0 },
  last: { flexShrink: 1 },
  dot: {
    width: 2,
    height: 2,
    marginHorizontal: 6,
    borderRadius: radiusTokens.roundedCircular,
    backgroundColor: colorTokens.gray500,
  },
})
