import {
  closeBack,
  defaultScreenOptions as defaults,
  emptyTitle,
  flatHeader,
  header,
  headerHidden,
  leftButton,
  modalSlide,
  noLeftButton,
  noSwipe,
  overlay,
  rightButton,
  type ScreenPreset,
} from 'app/navigation/screenPresets'
import type { ScreenRoutes } from 'app/navigation/screenRoutes'
import { FirstLaunchScreen } from './FirstLaunchScreen'
import type { AuthParams } from './authParams'

/** The sign-in and sign-up screens take each other's place without a movement. */
const replaceQuietly: ScreenPreset = ({ route }) => ({
  animation: (route.params as AuthParams['SignInScreen'] | undefined)?.disableAnimation
    ? 'none'
    : 'default',
})

const signIn: ScreenPreset[] = [
  defaults,
  header,
  overlay,
  flatHeader,
  emptyTitle,
  modalSlide,
  replaceQuietly,
  leftButton(() => require('app/navigation/LeaveSignInButton').LeaveSignInButton),
]
const signUpStep = [defaults, headerHidden, modalSlide, overlay, noSwipe]
const phoneEdit = [defaults, modalSlide, overlay, noSwipe, header, emptyTitle, closeBack]
const phoneCheck = [
  defaults,
  modalSlide,
  overlay,
  noSwipe,
  header,
  emptyTitle,
  flatHeader,
  rightButton(
    () => require('./phonePrompt/PhoneVerificationCloseButton').PhoneVerificationCloseButton,
  ),
]

export const authRoutes = {
  ReferralCompleteScreen: {
    getComponent: () => require('./stepper/ReferralCompleteScreen').ReferralCompleteScreen,
    options: [defaults],
  },
  FirstLaunchScreen: {
    getComponent: () => FirstLaunchScreen,
    options: [defaults],
  },

  SignUpScreen: {
    getComponent: () => require('./SignUpScreen').SignUpScreen,
    options: signIn,
  },
  SignInScreen: {
    getComponent: () => require('./SignInScreen').SignInScreen,
    options: signIn,
  },
  ConfirmEmail: {
    getComponent: () => require('./stepper/ConfirmEmail').ConfirmEmail,
    options: signUpStep,
  },
  VerifyEmail: {
    getComponent: () => require('./stepper/VerifyMethod').VerifyMethod,
    options: signUpStep,
    initialParams: { isEmailMethod: true },
  },
  ConfirmName: {
    getComponent: () => require('./stepper/ConfirmName').ConfirmName,
    options: signUpStep,
  },
  ConfirmAvatar: {
    getComponent: () => require('./stepper/ConfirmAvatar').ConfirmAvatar,
    options: signUpStep,
  },
  ConfirmPhone: {
    getComponent: () => require('./stepper/ConfirmPhone').ConfirmPhone,
    options: signUpStep,
  },
  VerifyPhone: {
    getComponent: () => require('./stepper/VerifyMethod').VerifyMethod,
    options: signUpStep,
    initialParams: { isEmailMethod: false },
  },
  ConfirmProfession: {
    getComponent: () => require('./stepper/ConfirmProfession').ConfirmProfession,
    options: signUpStep,
  },
  TosScreen: {
    getComponent: () => require('./terms/TermsOfService').TermsOfService,
    options: [defaults, headerHidden, noSwipe],
  },

  AccountEditVerifyPhone: {
    getComponent: () => require('./phonePrompt/AccountEditVerifyPhone').AccountEditVerifyPhone,
    options: phoneEdit,
  },
  AccountEditConfirmPhone: {
    getComponent: () => require('./phonePrompt/AccountEditConfirmPhone').AccountEditConfirmPhone,
    options: phoneEdit,
  },
  ConfirmPhoneScreen: {
    getComponent: () => require('./phonePrompt/ConfirmPhoneScreen').ConfirmPhoneScreen,
    options: [defaults, modalSlide, overlay, noSwipe, flatHeader],
  },
  VerifyPhoneScreen: {
    getComponent: () => require('./phonePrompt/VerifyPhoneScreen').VerifyPhoneScreen,
    options: phoneCheck,
  },
  ContactSupportScreen: {
    getComponent: () => require('./phonePrompt/ContactSupportScreen').ContactSupportScreen,
    options: [...phoneCheck, noLeftButton],
  },
} satisfies ScreenRoutes
