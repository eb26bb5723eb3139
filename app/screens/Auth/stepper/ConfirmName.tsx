import { useDispatch } from 'react-redux'
import { Input } from 'app/components/fields/Input'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { useStepId } from 'app/session/useStepId'
import { changeFirstName, changeLastName } from 'app/screens/Auth/authStepperSlice'
import { updateProfileRequest } from 'app/session/profilesSlice'
import { StepButton, StepScreen } from './StepScreen'
import { useSignUpDetails } from './useSignUpDetails'

const ids = testIDs.screens.accountAuthorization.confirmName
const name = { maxLength: 40, autoCapitalize: 'none', autoCorrect: false } as const

export function ConfirmName() {
  const dispatch = useDispatch()
  const signUp = useSignUpDetails()
  const { firstName, lastName } = signUp

  // Google's accounts need no more than what they did not bring along.
  function getNextScreen() {
    if (!signUp.isGoogleProvider) signUp.replaceStep('ConfirmProfession')
    else if (signUp.image) signUp.finishSignUpFlow()
    else signUp.replaceStep('ConfirmAvatar')
  }
  const askedBy = useStepId(getNextScreen)

  return (
    <StepScreen
      title={localized('sign_up_stepper.name.title')}
      showBackButton={!signUp.isGoogleProvider}
      onGoBack={signUp.finishSignUpFlow}
      showSkipButton
      onSkip={getNextScreen}
    >
      <Input
        {...name}
        value={firstName}
        onChange={(text) => dispatch(changeFirstName(text))}
        placeholder={localized('sign_up_stepper.name.first_name')}
        autoComplete="given-name"
        textContentType="givenName"
        testID={resolveTestID(ids.firstNameInput)}
      />
      <Input
        {...name}
        value={lastName}
        onChange={(text) => dispatch(changeLastName(text))}
        placeholder={localized('sign_up_stepper.name.last_name')}
        autoComplete="family-name"
        textContentType="familyName"
        testID={resolveTestID(ids.lastNameInput)}
      />
      <StepButton
        disabled={!signUp.isValidFullName}
        onPress={() => dispatch(updateProfileRequest({ firstName, lastName, askedBy }))}
        testID={resolveTestID(ids.continueButton)}
      >
        {localized('sign_up_stepper.buttons.titles.continue')}
      </StepButton>
    </StepScreen>
  )
}
