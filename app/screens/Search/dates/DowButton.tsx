/*
 * Puts a short weekday label in a round checkbox button and passes the remaining props through to
 * the shared base.
 */
import { StyleSheet, Text } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { radiusTokens } from 'app/theme/radiusTokens'
import { typography } from 'app/theme/typography'
import { ChoiceButton } from './ChoiceButton'

type Props = {
  /**
   * Also part of the test ID, which therefore changes with the label's language.
   */
  label: string
  /** The whole name, for screen readers. */
  name?: string
  onPress: () => void
  isSelected: boolean
}

/** A weekday, by its first letters. */
export const DowButton = ({ label, ...button }: Props) => (
  <ChoiceButton {...button} style={styles.button}>
    <Text style={typography.body2} testID={resolveTestID(`dow-button-${label}`)}>
      {label}
    </Text>
  </ChoiceButton>
)

/**
 * Minimum sizes let the button grow with larger text.
 */
const styles = StyleSheet.create({
  button: { minWidth: 40, minHeight: 40, borderRadius: radiusTokens.roundedCircular },
})
