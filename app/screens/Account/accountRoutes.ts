/*
 * Maps the account's route names to lazily loaded screens and to the presets that make up their
 * header and transition. Most presets are fixed, but one on the referrals screen is a function of
 * the route, so its header depends on the params it was opened with. The param types in
 * `accountParams` are the other half of this table.
 */
import { lazyButton, lazyScreen } from 'app/navigation/lazyScreen'
import {
  darkTint,
  defaultScreenOptions as defaults,
  emptyTitle,
  flatHeader,
  header,
  headerHidden,
  minimalBack,
  modalSlide,
  noLeftButton,
  noSwipe,
  overlay,
  rightButton,
  title,
  whiteCard,
  type ScreenPreset,
} from 'app/navigation/screenPresets'
import type { ScreenRoutes } from 'app/navigation/screenRoutes'
import type { AccountParams } from './accountParams'

/**
 * Built once, outside the function below, so that each call for a route reuses the same lazy
 * button.
 */
const skipButton = rightButton(lazyButton('ReferralsHeaderRight'))

/** After a booking, the referrals screen has a Skip button instead of Back. */
const skipInsteadOfBack: ScreenPreset = ({ route }) =>
  (route.params as AccountParams['ReferralsScreen'] | undefined)?.comesFromBooking
    ? { ...noLeftButton, ...skipButton }
    : darkTint

/**
 * The name given to `lazyScreen` may differ from the key: `LanguageSelectScreen` loads
 * `LanguageSelect`. `satisfies` checks the entries but keeps the exact keys in the type, which an
 * annotation would widen.
 */
export const accountRoutes = {
  AccountHelpScreen: {
    getComponent: lazyScreen('AccountHelpScreen'),
    options: [defaults, header, title('navigation.account_stack.titles.AccountHelp')],
  },
  AccountEditScreen: {
    getComponent: lazyScreen('AccountEditScreen'),
    options: [modalSlide, overlay, headerHidden, whiteCard],
  },
  NotificationSettings: {
    getComponent: lazyScreen('NotificationSettings'),
    options: [modalSlide, overlay, headerHidden, whiteCard],
  },
  LanguageSelectScreen: {
    getComponent: lazyScreen('LanguageSelect'),
    options: [
      defaults,
      title('languages_screen.title'),
      minimalBack,
      header,
      rightButton(lazyButton('HeaderRightButton')),
    ],
  },
  ReferralsScreen: {
    getComponent: lazyScreen('ReferralsScreen'),
    options: [
      defaults,
      header,
      flatHeader,
      title('referrals_screen.title'),
      minimalBack,
      noSwipe,
      skipInsteadOfBack,
    ],
  },

  AccountScreen: {
    getComponent: lazyScreen('AccountScreen'),
    options: [defaults],
  },
  ViewProfileDetailsScreen: {
    recordParam: 'profileId',
    getComponent: lazyScreen('ViewProfileScreen'),
    options: [defaults, header, emptyTitle, minimalBack],
  },
  AdminDebugScreen: {
    getComponent: lazyScreen('AdminDebugScreen'),
    options: [defaults, header, emptyTitle, flatHeader],
  },
} satisfies ScreenRoutes
