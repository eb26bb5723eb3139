/*
 * Verifies an e-mail address or a phone number with a code; the route params decide which. Gaining
 * focus requests a code, the input keeps it in the stepper slice, and Continue sends it for
 * checking. Requests carry the ID from useStepId, which is linked to getNextScreen, so this screen
 * doesn't await their results. Leaving clears the code and the verification state, which the store
 * would otherwise hand to the next form.
 */
import { useFocusEffect, useRoute } from '@react-navigation/native'
import { useCallback, useEffect } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { useStableCallback } from 'app/basics/useStableCallback'
import { LinkButton } from 'app/components/buttons/LinkButton'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { ReplayMask } from 'app/platform/reports/crashReporter'
import type { AuthParams } from 'app/screens/Auth/authParams'
import { authStepperCodeSelector } from 'app/screens/Auth/authSelectors'
import { changeCode, clearVerificationCode } from 'app/screens/Auth/authStepperSlice'
import { CodeInput } from 'app/screens/Auth/CodeInput'
import { PhoneVerificationCodeError } from 'app/screens/Auth/phonePrompt/PhoneVerificationCodeError'
import { useStepId } from 'app/screens/Auth/useStepId'
import { profilesMeSelector } from 'app/session/profileSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { selectVerificationErrorMessage } from 'app/session/userSelectors'
import {
  resetProfileCodeCheckVerification,
  setShouldContactSupportShow,
  verifyProfile,
  verifyProfileCode,
} from 'app/session/userSlice'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { SignUpStepButton, StepScreen } from './StepScreen'
import { useSignUpDetails } from './useSignUpDetails'

/**
 * The input and buttons use the e-mail IDs for both methods. The second group serves only the
 * error, which appears for phones alone.
 */
const ids = testIDs.screens.accountAuthorization.verifyEmail
const errorIDs = testIDs.screens.phoneVerification.verifyPhone

/** Asks for the code that was sent to the user's e-mail address or phone. */
export function VerifyMethod() {
  const dispatch = useDispatch()
  const signUp = useSignUpDetails()
  const params = useRoute().params as AuthParams['VerifyEmail'] | undefined
  // Without params, the step verifies a phone.
  const isEmail = params?.isEmailMethod ?? false
  // Also part of the translation key of the title: 'email' gives
  // 'sign_up_stepper.verify_email.title'. Changing these values would break that lookup as well as
  // the requests.
  const method = isEmail ? 'email' : 'phone'
  const code = useAppSelector(authStepperCodeSelector)
  const codeError = useAppSelector(selectVerificationErrorMessage)
  // An e-mail error is never shown, even if the store has one.
  const hasError = !isEmail && !!codeError
  const profile = useAppSelector(profilesMeSelector)
  // An empty address in the profile falls back to the one typed during the sign-up. A phone has no
  // such fallback, and without a value the line is left out.
  const sentTo = isEmail ? profile?.email || signUp.email : profile?.phone_formatted

  // Skip calls this too. With useBackBehavior, the flow ends here; otherwise an e-mail leads to
  // ConfirmName and a phone to ConfirmAvatar.
  function getNextScreen() {
    if (params?.useBackBehavior) signUp.finishSignUpFlow()
    else signUp.replaceStep(isEmail ? 'ConfirmName' : 'ConfirmAvatar')
  }
  // Sent with the first request and with the check, but not with a resend.
  const askedBy = useStepId(getNextScreen)

  // The focus effect below depends on this function. If its identity changed with each render, a
  // focused screen would request a new code after every typed character. The body returns nothing,
  // as the effect would take a returned value for its cleanup.
  const onRequestCode = useStableCallback<void>(
    () => void dispatch(verifyProfile({ method, askedBy })),
  )
  // Runs on each focus, not just on mount, so coming back to the screen requests another code.
  useFocusEffect(useCallback(() => onRequestCode(), [onRequestCode]))

  // Does nothing on mount; the returned function does the work on unmount.
  useEffect(
    () => () => {
      dispatch(resetProfileCodeCheckVerification())
      dispatch(clearVerificationCode())
      // The sign-up never offers help. Otherwise the next form for a phone number would, before a code is entered.
      dispatch(setShouldContactSupportShow(false))
    },
    [dispatch],
  )

  // The first edit after a failed check removes the error, so the message doesn't stay beside a
  // changed code.
  function setCode(text: string) {
    if (codeError) dispatch(resetProfileCodeCheckVerification())
    dispatch(changeCode(text))
  }

  function onContinue() {
    dispatch(
      verifyProfileCode({
        updateProfile: params?.updateProfile,
        method,
        code: code.value,
        askedBy,
        showNotification: false,
        // A wrong e-mail code doesn't block the sign-up: the address can be confirmed later.
        showErrorMessage: !isEmail,
      }),
    )
    // Safe for the request above: its payload already holds the code from this render. The field
    // is then empty for another try, and the button is disabled until a valid code is entered.
    dispatch(clearVerificationCode())
  }

  return (
    <StepScreen
      title={localized(`sign_up_stepper.verify_${method}.title`)}
      description={localized(
        isEmail
          ? 'sign_up_stepper.verify_email.description'
          : 'sign_up_stepper.verify_phone_confirmation.description',
      )}
      showCloseButton={!signUp.isGoogleProvider}
      showSkipButton
      onSkip={getNextScreen}
    >
      {!!sentTo && (
        <ReplayMask style={styles.sentTo}>
          <Text style={corvantiaTypography.Medium}>{sentTo}</Text>
        </ReplayMask>
      )}
      <View>
        <CodeInput
          value={code.value}
          onChange={setCode}
          placeholder={localized('sign_up_stepper.verify_email.placeholder')}
          hasError={hasError}
          testID={resolveTestID(ids.codeInput)}
        />
        {hasError && (
          <PhoneVerificationCodeError
            errorMessageTestID={errorIDs.codeInputErrorMessage}
            linkButtonTestID={errorIDs.contactSupportLink}
          />
        )}
      </View>
      <SignUpStepButton
        disabled={!code.isValid}
        onPress={onContinue}
        testID={resolveTestID(ids.continueButton)}
      >
        {localized('sign_up_stepper.buttons.titles.continue')}
      </SignUpStepButton>
      <LinkButton
        // If this fails, the step stays open: the first code may still arrive.
        onPress={() => dispatch(verifyProfile({ method }))}
        containerStyle={styles.resend}
        testID={resolveTestID(ids.resendCodeButton)}
      >
        {localized('sign_up_stepper.buttons.titles.resend_code')}
      </LinkButton>
      <Text style={styles.note}>{localized('sign_up_stepper.verify_email.note')}</Text>
    </StepScreen>
  )
}

/**
 * The component above can use this as well, because it renders only after the module has loaded.
 * The styles below read it at once.
 */
const { corvantiaTypography } = legacyTheme

/**
 * StepScreen puts a gap of 20 between its children, so the margin of -10 leaves 10 above the
 * address or number.
 */
const styles = StyleSheet.create({
  // Closer to the description than to the field.
  sentTo: { marginTop: -10 },
  resend: { alignSelf: 'center' },
  note: { ...corvantiaTypography.Small, color: colorTokens.gray600, textAlign: 'center' },
})
