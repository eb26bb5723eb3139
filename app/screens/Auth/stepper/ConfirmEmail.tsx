/*
 * Lets the user enter or correct the e-mail address and sends it together with the provider's
 * data. The address lives in the stepper slice, so typing goes through the store and comes back
 * through useSignUpDetails. The request's status switches between form and loader, and the next
 * step arrives separately, as a route on ConfirmEmailSubject$.
 */
import { useEffect } from 'react'
import { Keyboard } from 'react-native'
import { useDispatch } from 'react-redux'
import { LOADING } from 'app/basics/constants'
import { useSubject } from 'app/basics/useSubject'
import { Input } from 'app/components/fields/Input'
import { ScreenLoader } from 'app/components/layout/ScreenLoader'
import { localized } from 'app/i18n/localized'
import { selectContinueWithEmailStatus } from 'app/screens/Auth/authSelectors'
import { continueWithEmailRequest } from 'app/screens/Auth/authSlice'
import { changeEmail } from 'app/screens/Auth/authStepperSlice'
import { ConfirmEmailSubject$ } from 'app/screens/Auth/ConfirmEmailSubject'
import { selectUserEmail } from 'app/session/profileSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { SignUpStepButton, StepScreen } from './StepScreen'
import { useSignUpDetails } from './useSignUpDetails'

/** Asks for the e-mail address, which a provider may not have passed on, and then creates the account. */
export function ConfirmEmail() {
  const dispatch = useDispatch()
  const signUp = useSignUpDetails()
  const { email, providerId, token, provider } = signUp
  const ownEmail = useAppSelector(selectUserEmail)
  const isLoading = useAppSelector(selectContinueWithEmailStatus) === LOADING

  // Stands before the early return below, so the subscription also lasts while the loader is
  // shown, which is when the request is running.
  useSubject(ConfirmEmailSubject$, (route) => signUp.replaceStep(route))

  // Fills an empty field with the address from the profile. As the effect depends on email, it
  // also runs when the user has just cleared the field.
  useEffect(() => {
    if (!email && ownEmail) dispatch(changeEmail(ownEmail))
  }, [email, ownEmail, dispatch])

  function submit() {
    // The loader replaces the field, and Android leaves the keyboard of a removed field open.
    Keyboard.dismiss()
    // Only the address can be edited here; the other three values are passed on as they came.
    dispatch(continueWithEmailRequest({ email, providerId, token, provider }))
  }

  // Must stay below the hooks, since React needs the same hooks in each render.
  if (isLoading) return <ScreenLoader />
  return (
    <StepScreen
      title={localized('sign_up_stepper.confirm_email.title')}
      description={localized('sign_up_stepper.confirm_email.description')}
      showCloseButton={!signUp.isGoogleProvider}
    >
      <Input
        value={email}
        onChange={(text) => dispatch(changeEmail(text))}
        placeholder={localized('account_edit_screen.account_detail.email')}
        keyboardType="email-address"
        autoComplete="email"
        autoCapitalize="none"
        autoCorrect={false}
        selectTextOnFocus
      />
      <SignUpStepButton disabled={!signUp.isEmailValid} onPress={submit}>
        {localized('sign_up_stepper.buttons.titles.continue')}
      </SignUpStepButton>
    </StepScreen>
  )
}
