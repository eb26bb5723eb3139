import { useDispatch } from 'react-redux'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { ReplayMask } from 'app/platform/reports/crashReporter'
import { useStepId } from 'app/session/useStepId'
import { authStepperAvatarSelector } from 'app/screens/Auth/authSelectors'
import { updateProfileRequest } from 'app/session/profilesSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import { ImageUploader } from './ImageUploader'
import { StepButton, StepScreen } from './StepScreen'
import { useCompleteSignUp } from './useCompleteSignUp'
import { useSignUpDetails } from './useSignUpDetails'

/** The last step. The photo is saved before the sign-up ends. */
export function ConfirmAvatar() {
  const dispatch = useDispatch()
  const { isGoogleProvider } = useSignUpDetails()
  const { image, isLoading } = useAppSelector(authStepperAvatarSelector)
  const completeSignUp = useCompleteSignUp()
  const askedBy = useStepId(completeSignUp)
  return (
    <StepScreen
      title={localized('sign_up_stepper.profile_picture.title')}
      description={localized('sign_up_stepper.profile_picture.description')}
      showCloseButton={!isGoogleProvider}
      showSkipButton
      onSkip={completeSignUp}
    >
      <ReplayMask>
        <ImageUploader />
      </ReplayMask>
      <StepButton
        disabled={!image || isLoading}
        onPress={() => dispatch(updateProfileRequest({ image, askedBy }))}
        testID={resolveTestID(testIDs.screens.accountAuthorization.confirmAvatar.finishButton)}
      >
        {localized('sign_up_stepper.buttons.titles.finish')}
      </StepButton>
    </StepScreen>
  )
}
