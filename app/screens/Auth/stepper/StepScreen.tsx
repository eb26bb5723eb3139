/*
 * Gives the sign-up steps a common frame: the header on top, then a scrolling area with title,
 * optional description and the step's own fields. Props other than the texts and children go to
 * SignUpHeader untouched. Taps on buttons work while the keyboard is open, because the scroll view
 * leaves handled taps alone.
 */
import type { ReactNode } from 'react'
import { StyleSheet, Text } from 'react-native'
import { PrimaryButton, type PrimaryButtonProps } from 'app/components/buttons/PrimaryButton'
import { KeyboardAvoidingScrollView } from 'app/components/layout/KeyboardAvoidingScrollView'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { withDrag } from 'app/platform/views/keyboardDismissal'
import { confirmCommonStyles } from 'app/screens/Auth/confirmCommonStyles'
import { useAppSelector } from 'app/session/useAppSelector'
import { selectIsVerificationLoading } from 'app/session/userSelectors'
import { colorTokens } from 'app/theme/colorTokens'
import { SignUpHeader, type SignUpHeaderProps } from './SignUpHeader'

/**
 * An empty description counts as none, so it leaves no extra gap.
 */
type Props = SignUpHeaderProps & {
  title: string
  description?: string
  children: ReactNode
}

/** The layout of every step after the sign-up. */
export const StepScreen = ({ title, description, children, ...header }: Props) => (
  <ScreenContainer edges={['bottom', 'left', 'right']}>
    <SignUpHeader {...header} />
    <KeyboardAvoidingScrollView
      keyboardDismissMode={withDrag}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
    >
      <Text role="heading" aria-level={1} style={confirmCommonStyles.title}>
        {title}
      </Text>
      {!!description && <Text style={confirmCommonStyles.description}>{description}</Text>}
      {children}
    </KeyboardAvoidingScrollView>
  </ScreenContainer>
)

/** The main button of a step. */
export function SignUpStepButton(button: PrimaryButtonProps) {
  // The default for steps that pass no loading of their own, such as VerifyMethod. The spread
  // comes last, so a step's value wins: loading={false} hides the spinner even while a
  // verification is running.
  const isChecking = useAppSelector(selectIsVerificationLoading)
  return (
    <PrimaryButton
      containerStyle={styles.button}
      spinnerColor={colorTokens.baseWhite}
      loading={isChecking}
      {...button}
    />
  )
}

/**
 * The gap separates all direct children, so steps need no margins between their fields.
 */
const styles = StyleSheet.create({
  content: { gap: 20, paddingHorizontal: 16, paddingVertical: 24 },
  button: { backgroundColor: colorTokens.purple600 },
})
