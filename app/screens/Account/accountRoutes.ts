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

const skipButton = rightButton(
  () => require('./referrals/ReferralsHeaderRight').ReferralsHeaderRight,
)

/** After a booking the only way on from the referrals is to skip them. */
const noWayBackToBooking: ScreenPreset = ({ route }) =>
  (route.params as AccountParams['ReferralsScreen'] | undefined)?.comesFromBooking
    ? { ...noLeftButton, ...skipButton }
    : darkTint

export const accountRoutes = {
  AccountHelpScreen: {
    getComponent: () => require('./help/AccountHelpScreen').AccountHelpScreen,
    options: [defaults, header, title('navigation.account_stack.titles.AccountHelp')],
  },
  AccountEditScreen: {
    getComponent: () => require('./AccountEditScreen').AccountEditScreen,
    options: [modalSlide, overlay, headerHidden, whiteCard],
  },
  NotificationSettings: {
    getComponent: () => require('./notifications/NotificationSettings').NotificationSettings,
    options: [modalSlide, overlay, headerHidden, whiteCard],
  },
  LanguageSelectScreen: {
    getComponent: () => require('./LanguageSelect').LanguageSelect,
    options: [
      defaults,
      title('languages_screen.title'),
      minimalBack,
      header,
      rightButton(() => require('./HeaderRightButton').HeaderRightButton),
    ],
  },
  ReferralsScreen: {
    getComponent: () => require('./referrals/ReferralsScreen').ReferralsScreen,
    options: [
      defaults,
      header,
      title('referrals_screen.title'),
      minimalBack,
      noSwipe,
      noWayBackToBooking,
    ],
  },

  AccountScreen: {
    getComponent: () => require('./AccountScreen').AccountScreen,
    options: [defaults],
  },
  ViewProfileDetailsScreen: {
    getComponent: () => require('./publicProfile/ViewProfileScreen').ViewProfileScreen,
    options: [defaults, header, emptyTitle, minimalBack],
  },
  AdminDebugScreen: {
    getComponent: () => require('./adminDebug/AdminDebugScreen').AdminDebugScreen,
    options: [defaults, header, emptyTitle, flatHeader],
  },
} satisfies ScreenRoutes
