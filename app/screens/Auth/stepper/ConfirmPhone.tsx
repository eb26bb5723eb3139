/*
 * Renders the step for the phone number. usePhoneNumber holds the number, the country, the
 * validation and the request, and this screen connects them to the input and the button. Saving
 * leads to VerifyPhone, whereas Skip goes straight to ConfirmAvatar, as there is no new number to
 * verify.
 */
import { callingCodeOf } from 'app/components/phone/countries'
import { PhoneInput } from 'app/components/phone/PhoneInput'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { usePhoneNumber } from 'app/screens/Auth/usePhoneNumber'
import { SignUpStepButton, StepScreen } from './StepScreen'
import { useSignUpDetails } from './useSignUpDetails'

const ids = testIDs.screens.accountAuthorization.confirmPhone

export function ConfirmPhone() {
  const signUp = useSignUpDetails()
  // The hook gets the next step as a callback. The button itself doesn't navigate: it only starts
  // the update, with the calling code of the country selected at that moment.
  const phone = usePhoneNumber(() => signUp.replaceStep('VerifyPhone'))
  return (
    <StepScreen
      title={localized('sign_up_stepper.verify_phone_confirmation.title')}
      description={localized('sign_up_stepper.verify_phone.description')}
      showBackButton={!signUp.isGoogleProvider}
      onGoBack={signUp.finishSignUpFlow}
      showSkipButton
      onSkip={() => signUp.replaceStep('ConfirmAvatar')}
    >
      <PhoneInput
        value={phone.phoneNumber}
        country={phone.country}
        onChange={phone.setPhoneNumber}
        onChangeCountry={phone.setPhoneCountry}
        errorMessage={phone.phoneError}
        testID={resolveTestID(ids.phoneNumberInput)}
        countryTestID={resolveTestID(ids.countryPhoneCodeLabel)}
      />
      <SignUpStepButton
        disabled={!phone.isValid}
        loading={phone.isSubmitting}
        onPress={() => phone.updateProfilePhoneNumber(callingCodeOf(phone.country))}
        testID={resolveTestID(ids.continueButton)}
      >
        {localized('sign_up_stepper.buttons.titles.continue')}
      </SignUpStepButton>
    </StepScreen>
  )
}
