import { AuthProvider } from 'app/screens/Auth/authProvider'
import {
  authStepperAvatarSelector,
  authStepperEmailSelector,
  authStepperFirstNameSelector,
  authStepperLastNameSelector,
  authStepperProvider,
  authStepperProviderId,
  authStepperToken,
} from 'app/screens/Auth/authSelectors'
import { useOwnRoute } from 'app/screens/Auth/useOwnRoute'
import { addOSTrigger, InAppTriggers } from 'app/session/push'
import { useAppSelector } from 'app/session/useAppSelector'

/** What the steps know of the sign-up in progress, and how they end it. */
export function useSignUpDetails() {
  const ownRoute = useOwnRoute()
  const provider = useAppSelector(authStepperProvider)
  const email = useAppSelector(authStepperEmailSelector)
  const firstName = useAppSelector(authStepperFirstNameSelector)
  const lastName = useAppSelector(authStepperLastNameSelector)

  // The steps take each other's place, so that one step back leaves them all.
  function finishSignUpFlow() {
    ownRoute.close()
    addOSTrigger('action', InAppTriggers.SignUp)
  }

  return {
    provider,
    providerId: useAppSelector(authStepperProviderId),
    token: useAppSelector(authStepperToken),
    image: useAppSelector(authStepperAvatarSelector).image,
    isGoogleProvider: provider === AuthProvider.Google,
    isAppleProvider: provider === AuthProvider.Apple,
    email: email.value,
    isEmailValid: email.isValid,
    /** What the provider has told. */
    names: { firstName: firstName.value, lastName: lastName.value },
    /** Opens the next step in the place of this one. */
    replaceStep: ownRoute.replace,
    finishSignUpFlow,
  }
}
