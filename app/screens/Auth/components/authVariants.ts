/*
 * Gives the shared authorization components everything that differs between signing in and signing
 * up. Two hooks build objects with the same keys, and `useAuthVariant` picks one, so a component
 * can read `variant.onPressGoogle` without knowing which screen it is on. The provider handlers
 * only dispatch a request action and do no sign-in work themselves. A key added to one object is
 * needed in the other as well, or callers can't read it from the union of both.
 */
import { useDispatch } from 'react-redux'
import { actionTypes, changeSource, originTypes } from 'app/analytics/analyticsSlice'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { Replace } from 'app/navigation/navigationService'
import {
  signInWithAppleRequest,
  signInWithCorvantiaRequest,
  signInWithFacebookRequest,
  signInWithGoogleRequest,
} from 'app/screens/Auth/signInSlice'
import {
  signUpWithAppleRequest,
  signUpWithCorvantiaRequest,
  signUpWithFacebookRequest,
  signUpWithGoogleRequest,
} from 'app/screens/Auth/signUpSlice'

const { accountSocialAuthorization, accountCorvantiaAuthorization, accountAuthReminder } =
  testIDs.screens.accountAuthorization

/** The texts, actions and test IDs of the sign-in screen. */
function useLogin() {
  const dispatch = useDispatch()
  return {
    googleTitle: localized('account.sign_in.buttons.continue_with_google'),
    appleTitle: localized('account.sign_in.buttons.continue_with_apple'),
    facebookTitle: localized('account.sign_in.buttons.continue_with_facebook'),
    authButtonText: localized('first_launch.text_component.log_in'),
    passwordInputPlaceholder: localized('form_placeholders.field_placeholders.sign_in.password'),
    reminderDescription: localized('account.auth.reminder.account_missing.description'),
    reminderLinkTitle: localized('account.auth.reminder.account_missing.link'),
    // None of the request actions carries a payload, so whatever handles them has to get the
    // user's input from elsewhere.
    onPressCorvantia: () => dispatch(signInWithCorvantiaRequest()),
    onPressGoogle: () => dispatch(signInWithGoogleRequest()),
    onPressApple: () => dispatch(signInWithAppleRequest()),
    onPressFacebook: () => dispatch(signInWithFacebookRequest()),
    // The source is recorded before the screen changes. The sign-up variant's counterpart only
    // navigates and records nothing.
    onReminderPress() {
      dispatch(changeSource({ origin: originTypes.Login, action: actionTypes.Login }))
      // Replaces the screen instead of stacking a new one, so switching back and forth between the
      // two doesn't pile up screens to go back through.
      Replace('SignUpScreen', { disableAnimation: true })
    },
    socialIDs: accountSocialAuthorization.signIn,
    formIDs: accountCorvantiaAuthorization.signIn,
    reminderID: accountAuthReminder.signIn.signUpButton,
  }
}

/** The same for the sign-up screen. */
function useSignUp() {
  const dispatch = useDispatch()
  return {
    googleTitle: localized('account.sign_up.buttons.sign_up_with_google'),
    appleTitle: localized('account.sign_up.buttons.sign_up_with_apple'),
    facebookTitle: localized('account.sign_up.buttons.sign_up_with_facebook'),
    authButtonText: localized('first_launch.text_component.sign_up'),
    passwordInputPlaceholder: localized('form_placeholders.field_placeholders.sign_up.password'),
    reminderDescription: localized('account.auth.reminder.account_exists.description'),
    reminderLinkTitle: localized('account.auth.reminder.account_exists.link'),
    onPressCorvantia: () => dispatch(signUpWithCorvantiaRequest()),
    onPressGoogle: () => dispatch(signUpWithGoogleRequest()),
    onPressApple: () => dispatch(signUpWithAppleRequest()),
    onPressFacebook: () => dispatch(signUpWithFacebookRequest()),
    onReminderPress: () => Replace('SignInScreen', { disableAnimation: true }),
    socialIDs: accountSocialAuthorization.signUp,
    formIDs: accountCorvantiaAuthorization.signUp,
    reminderID: accountAuthReminder.signUp.signInButton,
  }
}

/**
 * Both hooks run whatever `isLogin` is, and the choice is made afterwards. Calling only the
 * matching one would make the hook calls depend on a condition, which React doesn't allow.
 */
export function useAuthVariant(isLogin: boolean) {
  const login = useLogin()
  const signUp = useSignUp()
  return isLogin ? login : signUp
}
