import { StyleSheet } from 'react-native'
import { PrimaryButton, type PrimaryButtonProps } from 'app/components/buttons/PrimaryButton'
import { AlertText } from 'app/components/text/AlertText'
import { localized } from 'app/i18n/localized'
import { useHasStartPassed } from 'app/records/bookingInProgress/useHasStartPassed'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'

/** The button to the next step of a booking. Once a chosen day has begun, it is disabled with an error. */
export function StepButton({
  listingId,
  disabled,
  ...button
}: PrimaryButtonProps & { listingId: string }) {
  const hasStartPassed = useHasStartPassed(listingId)
  return (
    <>
      {hasStartPassed && <StartPassed />}
      <PrimaryButton disabled={disabled || hasStartPassed} {...button} />
    </>
  )
}

export const StartPassed = () => (
  <AlertText style={styles.alert}>
    {localized('components.date_and_time.error.start_time_in_past')}
  </AlertText>
)

const styles = StyleSheet.create({
  alert: { ...typography.body2, marginBottom: 12, color: colorTokens.red800 },
})
