import { callingCodeOf } from 'app/components/phone/countries'
import { PhoneInput } from 'app/components/phone/PhoneInput'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { authStepperPhoneNumberSelector } from 'app/screens/Auth/authSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { StepButton, StepScreen } from './StepScreen'
import { usePhoneNumberConfirmation } from 'app/screens/Auth/usePhoneNumberConfirmation'
import { useSignUpDetails } from './useSignUpDetails'

const ids = testIDs.screens.accountAuthorization.confirmPhone

export function ConfirmPhone() {
  const signUp = useSignUpDetails()
  const { value, country, isValid } = useAppSelector(authStepperPhoneNumberSelector)
  const phone = usePhoneNumberConfirmation(() => signUp.replaceStep('VerifyPhone'))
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
        value={value}
        country={country}
        onChange={phone.setPhoneNumber}
        onChangeCountry={phone.setPhoneCountry}
        testID={resolveTestID(ids.phoneNumberInput)}
        countryTestID={resolveTestID(ids.countryPhoneCodeLabel)}
      />
      <StepButton
        disabled={!isValid}
        onPress={() => phone.updateProfilePhoneNumber(callingCodeOf(country))}
        testID={resolveTestID(ids.continueButton)}
      >
        {localized('sign_up_stepper.buttons.titles.continue')}
      </StepButton>
    </StepScreen>
  )
}
