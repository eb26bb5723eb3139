/*
 * Draws the consent box for the host rules, with a red border and a message when there is an
 * error. It keeps no state: the tick and the error come from the parent, and a tap is only
 * reported through onToggle.
 */
import { StyleSheet, Text, View } from 'react-native'
import { ErrorMessage } from 'app/components/fields/ErrorMessage'
import { CheckboxRow } from 'app/components/selection/CheckboxRow'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { radiusTokens } from 'app/theme/radiusTokens'

type Props = {
  value: boolean
  /** Called with the value before the change. */
  onToggle: (value: boolean) => void
  hasError?: boolean
}

/**
 * The tick doesn't move until the parent passes a new value. The same label serves as visible text
 * and as the accessible name, so the two can't drift apart.
 */
export function HostRulesAcceptanceCheckbox({ value, onToggle, hasError = false }: Props) {
  const label = localized('manage_booking.booking_details.checkbox_label')
  return (
    <View style={[styles.box, hasError && styles.faulty]}>
      <CheckboxRow
        name="accept-host-rules"
        value={value}
        onToggle={onToggle}
        aria-label={label}
        style={styles.row}
        testID={resolveTestID(testIDs.components.hostRulesAcceptanceCheckbox.checkbox)}
      >
        <Text style={styles.label}>{label}</Text>
      </CheckboxRow>
      {hasError && (
        <ErrorMessage>{localized('manage_booking.booking_details.checkbox_error')}</ErrorMessage>
      )}
    </View>
  )
}

const { corvantiaTypography } = legacyTheme

/**
 * The faulty style changes just the border colour and works because it comes after box in the
 * style array.
 */
const styles = StyleSheet.create({
  box: {
    padding: 16,
    borderWidth: 1,
    borderColor: colorTokens.gray300,
    borderRadius: radiusTokens.rounded6,
    backgroundColor: colorTokens.gray100,
  },
  faulty: { borderColor: colorTokens.red800 },
  row: { gap: 16 },
  label: { ...corvantiaTypography.Regular, flex: 1 },
})
