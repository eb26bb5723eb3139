/*
 * Renders the step for profession and organization. Its values come from useAccountForm, which
 * keeps the stored values next to the edited ones, so that Skip can undo the edits. Saving and
 * skipping both lead to ConfirmPhone. The button needs both fields, so a user with only one of
 * them to give has to skip.
 */
import { Input } from 'app/components/fields/Input'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { useAccountForm } from 'app/screens/Auth/useAccountForm'
import { SignUpStepButton, StepScreen } from './StepScreen'
import { useSignUpDetails } from './useSignUpDetails'

const ids = testIDs.screens.accountAuthorization.confirmProfession
/**
 * Limits and capitalization shared by both inputs; "as const" keeps 'none' a literal type.
 */
const field = { maxLength: 255, autoCapitalize: 'none' } as const

export function ConfirmProfession() {
  const signUp = useSignUpDetails()
  const getNextScreen = () => signUp.replaceStep('ConfirmPhone')
  // Unlike the name step, this one passes no names to the form.
  const { stored, values, updateValues, isSubmitting, submit } = useAccountForm({
    onSaved: getNextScreen,
    isStep: true,
  })

  // Resets only these two fields: a name that has failed to save is submitted again by a later step.
  function skip() {
    // Comes before the navigation: the next step may mount while this one still exists, and would
    // otherwise find the text that the user chose not to save.
    updateValues({ profession: stored.profession, organization: stored.organization })
    getNextScreen()
  }

  return (
    <StepScreen
      title={localized('sign_up_stepper.profession.title')}
      description={localized('sign_up_stepper.profession.description')}
      showBackButton={!signUp.isGoogleProvider}
      onGoBack={signUp.finishSignUpFlow}
      showSkipButton
      onSkip={skip}
    >
      <Input
        {...field}
        value={values.profession}
        onChange={(profession) => updateValues({ profession })}
        placeholder={localized('sign_up_stepper.name.profession')}
        textContentType="jobTitle"
        testID={resolveTestID(ids.professionInput)}
      />
      <Input
        {...field}
        value={values.organization}
        onChange={(organization) => updateValues({ organization })}
        placeholder={localized('sign_up_stepper.name.organization')}
        autoComplete="organization"
        textContentType="organizationName"
        testID={resolveTestID(ids.organizationInput)}
      />
      <SignUpStepButton
        disabled={!values.profession || !values.organization}
        loading={isSubmitting}
        onPress={() => submit()}
        testID={resolveTestID(ids.continueButton)}
      >
        {localized('sign_up_stepper.buttons.titles.continue')}
      </SignUpStepButton>
    </StepScreen>
  )
}
