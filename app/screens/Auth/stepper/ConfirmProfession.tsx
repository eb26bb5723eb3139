import { useDispatch } from 'react-redux'
import { Input } from 'app/components/fields/Input'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { useStepId } from 'app/session/useStepId'
import {
  authStepperOrganizationSelector,
  authStepperProfessionSelector,
} from 'app/screens/Auth/authSelectors'
import { changeOrganization, changeProfession } from 'app/screens/Auth/authStepperSlice'
import { updateProfileRequest } from 'app/session/profilesSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import { StepButton, StepScreen } from './StepScreen'
import { useSignUpDetails } from './useSignUpDetails'

const ids = testIDs.screens.accountAuthorization.confirmProfession
const field = { maxLength: 255, autoCapitalize: 'none' } as const

export function ConfirmProfession() {
  const dispatch = useDispatch()
  const signUp = useSignUpDetails()
  const profession = useAppSelector(authStepperProfessionSelector)
  const organization = useAppSelector(authStepperOrganizationSelector)
  const getNextScreen = () => signUp.replaceStep('ConfirmPhone')
  const askedBy = useStepId(getNextScreen)

  return (
    <StepScreen
      title={localized('sign_up_stepper.profession.title')}
      description={localized('sign_up_stepper.profession.description')}
      showBackButton={!signUp.isGoogleProvider}
      onGoBack={signUp.finishSignUpFlow}
      showSkipButton
      onSkip={getNextScreen}
    >
      <Input
        {...field}
        value={profession.value}
        onChange={(text) => dispatch(changeProfession(text))}
        placeholder={localized('sign_up_stepper.name.profession')}
        textContentType="jobTitle"
        testID={resolveTestID(ids.professionInput)}
      />
      <Input
        {...field}
        value={organization.value}
        onChange={(text) => dispatch(changeOrganization(text))}
        placeholder={localized('sign_up_stepper.name.organization')}
        autoComplete="organization"
        textContentType="organizationName"
        testID={resolveTestID(ids.organizationInput)}
      />
      <StepButton
        disabled={!profession.isValid || !organization.isValid}
        onPress={() =>
          dispatch(
            updateProfileRequest({
              profession: profession.value,
              organization: organization.value,
              askedBy,
            }),
          )
        }
        testID={resolveTestID(ids.continueButton)}
      >
        {localized('sign_up_stepper.buttons.titles.continue')}
      </StepButton>
    </StepScreen>
  )
}
