/*
 * Gives the shared primary button the look of the phone screens and ties its spinner to the
 * verification state in the store. The caller's props are spread last, so they can override
 * `loading` or the title style, but `containerStyle` is taken out first and merged over the base
 * style.
 */
import { StyleSheet } from 'react-native'
import { PrimaryButton, type PrimaryButtonProps } from 'app/components/buttons/PrimaryButton'
import { useAppSelector } from 'app/session/useAppSelector'
import { selectIsVerificationLoading } from 'app/session/userSelectors'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'

/** The main button of the phone screens: dark, and light while it is disabled. */
export function VerifyButton({ containerStyle, ...button }: PrimaryButtonProps) {
  const isChecking = useAppSelector(selectIsVerificationLoading)
  return (
    <PrimaryButton
      containerStyle={[styles.button, containerStyle]}
      titleStyle={styles.title}
      spinnerColor={colorTokens.baseWhite}
      loading={isChecking}
      {...button}
    />
  )
}

const { corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  button: { paddingVertical: 8 },
  title: { ...corvantiaTypography.Medium, color: colorTokens.baseWhite },
})
