/*
 * Draws a ring, with a dot in it while selected. It handles no presses and has no accessibility
 * role, so the row around it has to provide both.
 */
import { StyleSheet, View } from 'react-native'
import { colorTokens } from 'app/theme/colorTokens'
import { radiusTokens } from 'app/theme/radiusTokens'

/**
 * `testID` lands on the dot, so a test finds it only while the mark is selected.
 */
type Props = { isSelected: boolean; testID?: string }

/** The small radio ring, for rows that a screen renders itself. Otherwise use `RadioButton`. */
export const RadioMark = ({ isSelected, testID }: Props) => (
  <View style={[styles.ring, isSelected && styles.selected]}>
    {isSelected && <View style={styles.dot} testID={testID} />}
  </View>
)

/**
 * Leaves a gap of 2 around the dot: (18 − 2 × 1 − 12) / 2.
 */
const styles = StyleSheet.create({
  ring: {
    width: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colorTokens.gray400,
    borderRadius: radiusTokens.roundedCircular,
  },
  selected: { borderColor: colorTokens.gray900 },
  dot: {
    width: 12,
    height: 12,
    borderRadius: radiusTokens.roundedCircular,
    backgroundColor: colorTokens.gray900,
  },
})
