/*
 * Renders the photo step. ImageUploader writes the chosen photo to the store, this screen reads it
 * back through the same selector, and the button submits it with the account form. Both Finish and
 * Skip end in completeSignUp.
 */
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { ReplayMask } from 'app/platform/reports/crashReporter'
import { authStepperAvatarSelector } from 'app/screens/Auth/authSelectors'
import { useAccountForm } from 'app/screens/Auth/useAccountForm'
import { useAppSelector } from 'app/session/useAppSelector'
import { ImageUploader } from './ImageUploader'
import { SignUpStepButton, StepScreen } from './StepScreen'
import { useCompleteSignUp } from './useCompleteSignUp'
import { useSignUpDetails } from './useSignUpDetails'

/** The last step. The photo is saved before the sign-up ends. */
export function ConfirmAvatar() {
  const { isGoogleProvider } = useSignUpDetails()
  // While a photo is being chosen, isLoading keeps the button disabled, even if an earlier photo
  // is still there.
  const { image, isLoading } = useAppSelector(authStepperAvatarSelector)
  const completeSignUp = useCompleteSignUp()
  // The button reaches completeSignUp through onSaved, after the save. Skip calls it directly, so
  // a chosen photo isn't submitted.
  const { isSubmitting, submit } = useAccountForm({ onSaved: completeSignUp, isStep: true })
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
      <SignUpStepButton
        disabled={!image || isLoading}
        loading={isSubmitting}
        onPress={() => submit(image)}
        testID={resolveTestID(testIDs.screens.accountAuthorization.confirmAvatar.finishButton)}
      >
        {localized('sign_up_stepper.buttons.titles.finish')}
      </SignUpStepButton>
    </StepScreen>
  )
}
