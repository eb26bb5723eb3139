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

/** The data of the sign-up in progress, and the functions that continue or end it. */
export function useSignUpDetails() {
  const ownRoute = useOwnRoute()
  const provider = useAppSelector(authStepperProvider)
  const email = useAppSelector(authStepperEmailSelector)
  const firstName = useAppSelector(authStepperFirstNameSelector)
  const lastName = useAppSelector(authStepperLastNameSelector)

  // Each step replaces the previous one in the stack, so going back once leaves them all.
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
    /** From the provider. */
    names: { firstName: firstName.value, lastName: lastName.value },
    /** Replaces this step with the next one. */
    replaceStep: ownRoute.replace,
    finishSignUpFlow,
  }
}
