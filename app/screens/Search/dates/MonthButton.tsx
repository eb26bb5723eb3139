/*
 * Shows a month above its year in a checkbox button that takes an equal share of its row.
 */
import { StyleSheet, Text } from 'react-native'
import { colorTokens } from 'app/theme/colorTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { typography } from 'app/theme/typography'
import { ChoiceButton } from './ChoiceButton'

type Props = {
  /**
   * Its text grows with the system font to 1.5 times at most, so that a long month name keeps
   * fitting the narrow button.
   */
  monthLabel: string
  yearLabel: string
  onPress: () => void
  isSelected: boolean
}

/**
 * The two texts are joined into one accessible name, so they are read together.
 */
export const MonthButton = ({ monthLabel, yearLabel, ...button }: Props) => (
  <ChoiceButton {...button} name={`${monthLabel} ${yearLabel}`} style={styles.button}>
    <Text maxFontSizeMultiplier={1.5} style={typography.body2M}>
      {monthLabel}
    </Text>
    <Text style={styles.year}>{yearLabel}</Text>
  </ChoiceButton>
)

const styles = StyleSheet.create({
  button: { flex: 1, gap: 4, paddingVertical: 16, borderRadius: radiusTokens.rounded4 },
  year: { ...typography.body1, color: colorTokens.gray600 },
})
