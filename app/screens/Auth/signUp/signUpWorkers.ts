import { call, put, select } from 'typed-redux-saga'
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
import { authWorker, forOpenScreen } from 'app/screens/Auth/authWorker'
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

/** Signs in whoever has an account already. Answers whether the sign-up ends here. */
function* enterExistingAccount(
  grants: Grants,
  credentials: SignInArguments & { provider: AuthProviderName },
) {
  if (yield* select(selectHasLeftSignUp)) return true
  if (grants[credentials.provider]) {
    if (!(yield* call(signInSaga, credentials, selectHasLeftSignUp))) return true
    yield* put(signInSuccess())
    SignUpSubject$.next(null)
    return true
  }
  if (!Object.values(grants).some(Boolean)) return false
  // The advice which method to use is shown over the sign-in screen.
  SignUpSubject$.next('SignInScreen')
  handleGrantsError({ grants, isSignUp: true })
  return true
}

export const signUpWithCorvantia = authWorker(
  'signUpWithCorvantiaRequest',
  forOpenScreen(selectHasLeftSignUp, function* () {
    const { email, password, unsubscribeEmail } = yield* select(authSelector)
    const { grants } = yield* call(preauthorizeWithCorvantia, email)
    const provider = AuthProvider.Email
    const account = { username: email.value, password: password.value, provider }
    if (yield* enterExistingAccount(grants, { grantType: GrantTypes.Password, ...account })) return
    const grantType = GrantTypes.SignUp
    try {
      yield* call(signUpSaga, { grantType, ...account, unsubscribe: unsubscribeEmail })
    } catch (error) {
      // The server only says that it refuses.
      const problem = getPasswordProblem(password.value)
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
  forOpenScreen(selectHasLeftSignUp, function* () {
    const { grants, credentials, ...account } = yield* call(preauthorizeWithFacebook)
    if (yield* enterExistingAccount(grants, credentials)) return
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
  forOpenScreen(selectHasLeftSignUp, function* () {
    const { grants, credentials, ...account } = yield* call(preauthorizeWithApple)
    if (yield* enterExistingAccount(grants, credentials)) return
    const { username, idToken } = account
    const { provider } = credentials
    yield* put(changeFirstName(account.firstName))
    yield* put(changeLastName(account.lastName))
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
      SignUpSubject$.next(names ? 'ConfirmProfession' : 'ConfirmName')
    } else {
      SignUpSubject$.next('ConfirmEmail')
    }
    yield* put(signUpSuccess({ username, provider, token: idToken }))
  }),
  signUpFailure,
)

/** Fills in the phone step, and answers what the account takes over. Google has verified the number. */
function* fillInPhone(number: string) {
  const { readPhoneNumber } = yield* call(() => import('app/navigation/deferredScreens'))
  const { isValid, callingCode, country } = readPhoneNumber(number)
  yield* put(
    initializePhoneNumber({
      phoneNumber: number.slice(1 + callingCode.length),
      isValid,
      callingCode,
      countryCode: country,
    }),
  )
  yield* put(verifyPhoneNumber())
  return isValid
    ? { phone: number, phoneCountry: country.toLowerCase(), phoneCountryCode: callingCode }
    : undefined
}

export const signUpWithGoogle = authWorker(
  'signUpWithGoogleRequest',
  forOpenScreen(selectHasLeftSignUp, function* () {
    const { grants, credentials, ...account } = yield* call(preauthorizeWithGoogle)
    if (yield* enterExistingAccount(grants, credentials)) return
    const { username, accessToken } = account
    const { provider, providerId } = credentials
    yield* put(changeFirstName(account.firstName))
    yield* put(changeLastName(account.lastName))

    const { phoneData, avatarData } = yield* call(askForAdditionalGoogleInfo, accessToken)
    const phone = phoneData?.phoneNumbers?.find(
      ({ metadata, type, canonicalForm }) =>
        metadata?.primary === true && type === 'mobile' && canonicalForm,
    )?.canonicalForm
    const verifiedPhone = phone && (yield* fillInPhone(phone))
    const url = avatarData?.photos?.find((photo) => !photo.default)?.url
    if (url) yield* put(changeAvatar({ url }))

    const names = usableNames(account)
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
    if (url) yield* put(updateProfileRequest({ image: { url, name: 'avatar' } }))
    SignUpSubject$.next(names ? 'ConfirmProfession' : 'ConfirmName')
    yield* put(signUpSuccess({ username, provider, token: accessToken }))
  }),
  signUpFailure,
)
