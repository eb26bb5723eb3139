import { StyleSheet, Text, View, type StyleProp, type TextStyle } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'

type Item = { text?: string | null; style: StyleProp<TextStyle>; testID: string }

/** The non-empty items, separated by dots. An item that doesn't fit wraps to the next line. */
export const DotSeparatedList = ({ items }: { items: Item[] }) => (
  <View style={styles.frame}>
    <View style={styles.items}>
      {items
        .filter(({ text }) => text)
        .map(({ text, style, testID }) => (
          <View key={testID} style={styles.item}>
            <Text aria-hidden style={[style, styles.dot]}>
              ·
            </Text>
            <Text numberOfLines={1} style={[style, styles.text]} testID={resolveTestID(testID)}>
              {text}
            </Text>
          </View>
        ))}
    </View>
  </View>
)

const DOT_WIDTH = 16

const styles = StyleSheet.create({
  // Clips the dot at the start of each line.
  frame: { overflow: 'hidden' },
  items: { flexDirection: 'row', flexWrap: 'wrap', marginLeft: -DOT_WIDTH },
  item: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
  dot: { width: DOT_WIDTH, textAlign: 'center' },
  text: { flexShrink: 1 },
})
