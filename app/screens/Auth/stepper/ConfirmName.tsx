/*
 * Renders the step for the first and last name. The typed values live in useAccountForm, which
 * starts from the names of the sign-up details and calls getNextScreen after a save. Skip takes
 * the same way on, but discards the input first. Back ends the whole flow instead of opening an
 * earlier step.
 */
import { Input } from 'app/components/fields/Input'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { useAccountForm } from 'app/screens/Auth/useAccountForm'
import { SignUpStepButton, StepScreen } from './StepScreen'
import { useSignUpDetails } from './useSignUpDetails'

const ids = testIDs.screens.accountAuthorization.confirmName
/**
 * Spread into both inputs. Without "as const", 'none' would widen to a plain string.
 */
const name = { maxLength: 40, autoCapitalize: 'none', autoCorrect: false } as const

export function ConfirmName() {
  const signUp = useSignUpDetails()

  // After this step, a sign-up with Google asks only for a missing photo.
  function getNextScreen() {
    // With Google, a user who has a photo is done, and one without goes to ConfirmAvatar.
    // Everybody else continues with ConfirmProfession, then phone and photo.
    if (!signUp.isGoogleProvider) signUp.replaceStep('ConfirmProfession')
    else if (signUp.image) signUp.finishSignUpFlow()
    else signUp.replaceStep('ConfirmAvatar')
  }
  const { values, updateValues, hasNames, isSubmitting, discard, submit } = useAccountForm({
    names: signUp.names,
    onSaved: getNextScreen,
  })

  // The next step mounts before this one unmounts, and would submit its values, too.
  function skip() {
    // Has to run before getNextScreen, which may replace this step at once.
    discard()
    getNextScreen()
  }

  return (
    <StepScreen
      title={localized('sign_up_stepper.name.title')}
      showBackButton={!signUp.isGoogleProvider}
      onGoBack={signUp.finishSignUpFlow}
      showSkipButton
      onSkip={skip}
    >
      <Input
        {...name}
        value={values.firstName}
        onChange={(firstName) => updateValues({ firstName })}
        placeholder={localized('sign_up_stepper.name.first_name')}
        autoComplete="given-name"
        textContentType="givenName"
        testID={resolveTestID(ids.firstNameInput)}
      />
      <Input
        {...name}
        value={values.lastName}
        onChange={(lastName) => updateValues({ lastName })}
        placeholder={localized('sign_up_stepper.name.last_name')}
        autoComplete="family-name"
        textContentType="familyName"
        testID={resolveTestID(ids.lastNameInput)}
      />
      <SignUpStepButton
        disabled={!hasNames}
        loading={isSubmitting}
        onPress={() => submit()}
        testID={resolveTestID(ids.continueButton)}
      >
        {localized('sign_up_stepper.buttons.titles.continue')}
      </SignUpStepButton>
    </StepScreen>
  )
}
