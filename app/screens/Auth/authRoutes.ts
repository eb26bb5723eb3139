/*
 * Maps the route names of sign-in, sign-up and phone confirmation to their components and header
 * and animation presets. The navigator gets a component through `getComponent`, and most entries
 * load theirs lazily by name. Routes of the same kind share one preset list, so a change to a list
 * affects all of its routes.
 */
import { lazyButton, lazyScreen } from 'app/navigation/lazyScreen'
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
import { isPageLoaderShown } from 'app/platform/views/pageLoader'
import type { AuthParams } from './authParams'
import { FirstLaunchScreen } from './FirstLaunchScreen'
import { LeaveSignInButton } from './LeaveSignInButton'

/**
 * The sign-in and sign-up screens replace each other without an animation. If a link opens one at the start, it is there
 * when the loader goes.
 */
const replaceWithoutAnimation: ScreenPreset = ({ route }) => ({
  animation:
    (route.params as AuthParams['SignInScreen'] | undefined)?.disableAnimation ||
    isPageLoaderShown()
      ? 'none'
      : 'default',
})

/**
 * Shared by both entry screens, whose parameters have `resetOnBack` and `disableAnimation` in
 * common; the close button and the animation preset rely on that. For example, a sign-up that is
 * replaced by the sign-in passes `disableAnimation: true` and gets 'none', while a sign-in opened
 * without it, after the loader has gone, gets 'default'.
 */
const signIn: ScreenPreset[] = [
  defaults,
  header,
  overlay,
  flatHeader,
  emptyTitle,
  modalSlide,
  replaceWithoutAnimation,
  leftButton(() => LeaveSignInButton),
]
const signUpStep = [defaults, headerHidden, modalSlide, overlay, noSwipe]
const phoneEdit = [defaults, modalSlide, overlay, noSwipe, header, emptyTitle, closeBack]
/**
 * ContactSupportScreen extends this list as well, so a preset added here reaches it and
 * VerifyPhoneScreen.
 */
const phoneCheck = [
  defaults,
  modalSlide,
  overlay,
  noSwipe,
  header,
  emptyTitle,
  flatHeader,
  rightButton(lazyButton('PhoneVerificationCloseButton')),
]

/**
 * `satisfies` checks the entries against `ScreenRoutes` but keeps the exact route names in the
 * type. VerifyEmail and VerifyPhone share the component 'VerifyMethod'; their `initialParams` tell
 * it which contact is being verified, so a caller can open either without passing `isEmailMethod`.
 */
export const authRoutes = {
  ReferralCompleteScreen: {
    getComponent: lazyScreen('ReferralCompleteScreen'),
    options: [defaults],
  },
  FirstLaunchScreen: {
    // Imported directly at the top, so it is there without a lazy load.
    getComponent: () => FirstLaunchScreen,
    options: [defaults],
  },

  SignUpScreen: {
    getComponent: lazyScreen('SignUpScreen'),
    options: signIn,
  },
  SignInScreen: {
    getComponent: lazyScreen('SignInScreen'),
    options: signIn,
  },
  ConfirmEmail: {
    getComponent: lazyScreen('ConfirmEmail'),
    options: signUpStep,
  },
  VerifyEmail: {
    getComponent: lazyScreen('VerifyMethod'),
    options: signUpStep,
    initialParams: { isEmailMethod: true },
  },
  ConfirmName: {
    getComponent: lazyScreen('ConfirmName'),
    options: signUpStep,
  },
  ConfirmAvatar: {
    getComponent: lazyScreen('ConfirmAvatar'),
    options: signUpStep,
  },
  ConfirmPhone: {
    getComponent: lazyScreen('ConfirmPhone'),
    options: signUpStep,
  },
  VerifyPhone: {
    getComponent: lazyScreen('VerifyMethod'),
    options: signUpStep,
    initialParams: { isEmailMethod: false },
  },
  ConfirmProfession: {
    getComponent: lazyScreen('ConfirmProfession'),
    options: signUpStep,
  },
  TosScreen: {
    getComponent: lazyScreen('TermsOfService'),
    options: [defaults, headerHidden, noSwipe],
  },

  AccountEditVerifyPhone: {
    getComponent: lazyScreen('AccountEditVerifyPhone'),
    options: phoneEdit,
  },
  AccountEditConfirmPhone: {
    getComponent: lazyScreen('AccountEditConfirmPhone'),
    options: phoneEdit,
  },
  ConfirmPhoneScreen: {
    getComponent: lazyScreen('ConfirmPhoneScreen'),
    options: [defaults, modalSlide, overlay, noSwipe, flatHeader],
  },
  VerifyPhoneScreen: {
    getComponent: lazyScreen('VerifyPhoneScreen'),
    options: phoneCheck,
  },
  ContactSupportScreen: {
    getComponent: lazyScreen('ContactSupportScreen'),
    options: [...phoneCheck, noLeftButton],
  },
} satisfies ScreenRoutes
