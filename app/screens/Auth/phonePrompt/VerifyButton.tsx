import { StyleSheet } from 'react-native'
import { PrimaryButton, type PrimaryButtonProps } from 'app/components/buttons/PrimaryButton'
import { legacyTheme } from 'app/theme/legacyTheme'

/** The main button of the phone screens: dark, and light while there is nothing to send. */
export const VerifyButton = ({ containerStyle, ...button }: PrimaryButtonProps) => (
  <PrimaryButton
    containerStyle={[styles.button, containerStyle]}
    titleStyle={styles.title}
    {...button}
  />
)

const { colors, corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  button: { paddingVertical: 8 },
  title: { ...corvantiaTypography.Medium, color: colors.white },
})
