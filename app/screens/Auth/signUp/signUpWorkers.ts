/*
 * Signs users up with a password or a social account. Each worker first learns which methods the
 * address has and gives signInToExistingAccount the chance to end the sign-up. Only then is an
 * account created by signUpSaga, or its data kept in the store until the address is confirmed.
 * SignUpSubject$ receives the name of the screen to show next, or null after a sign-in. Names,
 * phone and picture go into the stepper's state to pre-fill later steps.
 */
import { call, put, select } from 'typed-redux-saga'
import { localized } from 'app/i18n/localized'
import { UserFacingError } from 'app/i18n/UserFacingError'
import { AuthProvider, type AuthProviderName } from 'app/screens/Auth/authProvider'
import { getPasswordProblem } from 'app/screens/Auth/authRules'
import { authSelector, selectHasLeftSignUp } from 'app/screens/Auth/authSelectors'
import {
  changeAvatar,
  changeFirstName,
  changeLastName,
  initializePhoneNumber,
  verifyPhoneNumber,
} from 'app/screens/Auth/authStepperSlice'
import { authWorker, ignoreErrorsOnceLeft } from 'app/screens/Auth/authWorker'
import { handleGrantsError, type Grants } from 'app/screens/Auth/grants'
import {
  preauthorizeWithApple,
  preauthorizeWithCorvantia,
  preauthorizeWithFacebook,
  preauthorizeWithGoogle,
} from 'app/screens/Auth/preauthorize'
import { askForAdditionalGoogleInfo } from 'app/screens/Auth/providers/googleInfo'
import type { SignInArguments } from 'app/screens/Auth/signIn/signInRequest'
import { signInSaga } from 'app/screens/Auth/signIn/signInSaga'
import { signInSuccess } from 'app/screens/Auth/signInSlice'
import { signUpFailure, signUpSuccess } from 'app/screens/Auth/signUpSlice'
import { SignUpSubject$ } from 'app/screens/Auth/SignUpSubject'
import { GrantTypes } from 'app/services/server/endpoints'
import { updateProfileRequest } from 'app/session/profilesSlice'
import { signUpSaga } from './signUpSaga'
import { usableNames } from './usableNames'

/**
 * signInRequest passes on only a localized message, so the text is what identifies the error. Both
 * places must use the same translation key.
 */
const isWrongPassword = (error: unknown) =>
  error instanceof UserFacingError &&
  error.message === localized('sign_up.auth.exceptions.incorrect_combination')

/** Signs the user in if they have an account already. Returns true if the sign-up ends here. */
function* signInToExistingAccount(
  grants: Grants,
  credentials: SignInArguments & { provider: AuthProviderName },
) {
  // The user may have left while the provider or the server was answering. True makes the worker
  // return without creating an account.
  if (yield* select(selectHasLeftSignUp)) return true
  if (grants[credentials.provider]) {
    try {
      // False means that the user left during the request, so nothing is announced.
      if (!(yield* call(signInSaga, credentials, selectHasLeftSignUp))) return true
      yield* put(signInSuccess())
      SignUpSubject$.next(null)
      return true
    } catch (error) {
      // They have chosen a password for a new account, and have to learn that they have one.
      if (!isWrongPassword(error) || (yield* select(selectHasLeftSignUp))) throw error
    }
  }
  // The one case that lets the caller create an account: no method is granted. After a wrong
  // password the e-mail grant is still set, so the code goes on to the sign-in screen and the
  // error below.
  if (!Object.values(grants).some(Boolean)) return false
  // The error, which names the sign-in method to use, is shown on top of the sign-in screen.
  SignUpSubject$.next('SignInScreen')
  // The screen change comes first because this call is expected to throw.
  handleGrantsError({ grants, isSignUp: true })
  return true
}

export const signUpWithCorvantia = authWorker(
  'signUpWithCorvantiaRequest',
  ignoreErrorsOnceLeft(selectHasLeftSignUp, function* () {
    const { email, password, unsubscribeEmail } = yield* select(authSelector)
    const { grants } = yield* call(preauthorizeWithCorvantia, email)
    const provider = AuthProvider.Email
    const account = { username: email.value, password: password.value, provider }
    // The same credentials serve both attempts: first to sign in, then to sign up.
    if (yield* signInToExistingAccount(grants, { grantType: GrantTypes.Password, ...account }))
      return
    const grantType = GrantTypes.SignUp
    try {
      yield* call(signUpSaga, { grantType, ...account, unsubscribe: unsubscribeEmail })
    } catch (error) {
      // The server gives no reason for rejecting a sign-up. It may be the password.
      const problem = getPasswordProblem(password.value)
      // The password is judged only after a failure. If it breaks no rule, the original error is
      // thrown.
      throw problem ? new UserFacingError(problem) : error
    }
    yield* put(signUpSuccess({ username: email.value, provider }))
    SignUpSubject$.next('VerifyEmail')
  }),
  signUpFailure,
)

/** The account is created once the user has confirmed the e-mail address. */
export const signUpWithFacebook = authWorker(
  'signUpWithFacebookRequest',
  ignoreErrorsOnceLeft(selectHasLeftSignUp, function* () {
    const { grants, credentials, ...account } = yield* call(preauthorizeWithFacebook)
    if (yield* signInToExistingAccount(grants, credentials)) return
    // No account is created yet. The provider's id and token are kept in the store, because
    // continueWithEmailSaga needs them once the address is confirmed.
    yield* put(
      signUpSuccess({
        username: account.username,
        provider: credentials.provider,
        provider_id: account.identifier,
        token: account.accessToken,
      }),
    )
    SignUpSubject$.next('ConfirmEmail')
  }),
  signUpFailure,
)

export const signUpWithApple = authWorker(
  'signUpWithAppleRequest',
  ignoreErrorsOnceLeft(selectHasLeftSignUp, function* () {
    const { grants, credentials, ...account } = yield* call(preauthorizeWithApple)
    if (yield* signInToExistingAccount(grants, credentials)) return
    const { username, idToken } = account
    const { provider } = credentials
    // The names are stored before the address is looked at, so they are kept on both paths.
    yield* put(changeFirstName(account.firstName))
    yield* put(changeLastName(account.lastName))
    // Apple may return no address. The account then has to wait for the user to enter one, and
    // signUpSuccess keeps the token until that time.
    if (username) {
      const names = usableNames(account)
      yield* call(signUpSaga, {
        grantType: GrantTypes.SocialSignUp,
        username,
        email: username,
        provider,
        socialAccessToken: idToken,
        ...names,
      })
      // If usableNames has found no usable names, the user is asked for them before the
      // profession.
      SignUpSubject$.next(names ? 'ConfirmProfession' : 'ConfirmName')
    } else {
      SignUpSubject$.next('ConfirmEmail')
    }
    yield* put(signUpSuccess({ username, provider, token: idToken }))
  }),
  signUpFailure,
)

/** Pre-fills the phone step, and returns the fields for the new account. Google has verified the number. */
function* prefillPhone(number: string) {
  // The parser is loaded on demand, so sign-ups without a phone number don't wait for it.
  const { parsePhoneNumber } = yield* call(() => import('app/navigation/deferredScreens'))
  const { isValid, callingCode, country } = parsePhoneNumber(number)
  // The slice drops the plus sign and the calling code: "+14155550172" with the code "1" loses two
  // characters and becomes "4155550172".
  yield* put(
    initializePhoneNumber({
      phoneNumber: number.slice(1 + callingCode.length),
      isValid,
      callingCode,
      countryCode: country,
    }),
  )
  yield* put(verifyPhoneNumber())
  // An invalid number adds no fields to the account. For a valid one the country is sent in lower
  // case, such as "us" for "US".
  return isValid
    ? { phone: number, phoneCountry: country.toLowerCase(), phoneCountryCode: callingCode }
    : undefined
}

export const signUpWithGoogle = authWorker(
  'signUpWithGoogleRequest',
  ignoreErrorsOnceLeft(selectHasLeftSignUp, function* () {
    const { grants, credentials, ...account } = yield* call(preauthorizeWithGoogle)
    if (yield* signInToExistingAccount(grants, credentials)) return
    const { username, accessToken } = account
    const { provider, providerId } = credentials
    yield* put(changeFirstName(account.firstName))
    yield* put(changeLastName(account.lastName))

    // Asked only after the check for an existing account, so users who merely sign in aren't
    // bothered with it.
    const { phoneData, avatarData } = yield* call(askForAdditionalGoogleInfo, accessToken)
    // The canonical form is part of the condition, so an entry without one is passed over and
    // doesn't end the search.
    const phone = phoneData?.phoneNumbers?.find(
      ({ metadata, type, canonicalForm }) =>
        metadata?.primary === true && type === 'mobile' && canonicalForm,
    )?.canonicalForm
    const verifiedPhone = phone && (yield* prefillPhone(phone))
    // Photos marked as default are skipped, and without another one there is no avatar to set.
    const url = avatarData?.photos?.find((photo) => !photo.default)?.url
    if (url) yield* put(changeAvatar({ url }))

    const names = usableNames(account)
    // The phone fields are spread in only if prefillPhone returned them; otherwise the account is
    // created without a phone.
    yield* call(signUpSaga, {
      grantType: GrantTypes.SocialSignUp,
      username,
      email: username,
      provider,
      providerId,
      socialAccessToken: accessToken,
      ...names,
      ...(verifiedPhone || undefined),
    })
    // Has to follow signUpSaga, which saves the session of the account whose picture is updated.
    if (url) yield* put(updateProfileRequest({ image: { url, name: 'avatar' } }))
    SignUpSubject$.next(names ? 'ConfirmProfession' : 'ConfirmName')
    yield* put(signUpSuccess({ username, provider, token: accessToken }))
  }),
  signUpFailure,
)
