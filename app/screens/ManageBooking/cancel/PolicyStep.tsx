/*
 * Renders one row of the policy stepper from ready-made texts: the label and the days on the left,
 * the date and the time on the right. The two gray flags are independent, so a step can have a
 * past date without being inactive. A null date removes the whole right column, and the time with
 * it.
 */
import { StyleSheet, Text, View } from 'react-native'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import type { PolicyStepTexts } from './createPolicySteps'

/** A period of a cancellation policy: its refund and its deadline. */
export const PolicyStep = ({
  label,
  daysTo,
  date,
  time,
  isInactive = false,
  isPastDate = false,
}: PolicyStepTexts) => (
  <View style={styles.row}>
    <View style={styles.column}>
      <Text style={[styles.label, isInactive && styles.gray]}>{label}</Text>
      <Text style={[styles.days, isInactive && styles.gray]}>{daysTo}</Text>
    </View>
    {date !== null && (
      <View>
        <Text style={[styles.date, isPastDate && styles.gray]}>{date}</Text>
        <Text style={[styles.time, isPastDate && styles.gray]}>{time}</Text>
      </View>
    )}
  </View>
)

const { corvantiaHeadlines, corvantiaTypography } = legacyTheme

/**
 * The left column may shrink, so a long label wraps instead of pushing the date off the row. The
 * gray style comes last in the style arrays and so overrides the color that time already has; a
 * false entry in such an array is ignored.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  column: { flexShrink: 1 },
  label: corvantiaTypography.Medium,
  days: corvantiaTypography.Small,
  date: { ...corvantiaHeadlines.H6, textAlign: 'right' },
  time: { ...corvantiaTypography.Small, color: colorTokens.gray600, textAlign: 'right' },
  gray: { color: colorTokens.gray500 },
})
