import { StyleSheet, Text, View, type StyleProp, type TextStyle } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'

type Fact = { text?: string | null; style: StyleProp<TextStyle>; testID: string }

/** The non-empty facts, separated by dots. A fact that doesn't fit wraps to the next line. */
export const DottedFacts = ({ facts }: { facts: Fact[] }) => (
  <View style={styles.frame}>
    <View style={styles.facts}>
      {facts
        .filter(({ text }) => text)
        .map(({ text, style, testID }) => (
          <View key={testID} style={styles.fact}>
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
  facts: { flexDirection: 'row', flexWrap: 'wrap', marginLeft: -DOT_WIDTH },
  fact: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
  dot: { width: DOT_WIDTH, textAlign: 'center' },
  text: { flexShrink: 1 },
})
