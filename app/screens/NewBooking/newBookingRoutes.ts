import { lazyScreen } from 'app/navigation/lazyScreen'
import {
  closeBack,
  defaultScreenOptions as defaults,
  emptyTitle,
  flatHeader,
  header,
  headerHidden,
  largeTitle,
  modal,
  modalSlide,
  overlay,
  rightButton,
  title,
} from 'app/navigation/screenPresets'
import type { ScreenRoutes } from 'app/navigation/screenRoutes'

const step = [defaults, header, flatHeader, largeTitle]
const picker = [defaults, modalSlide, overlay, header]

const getActivityScreen = () => require('./activity/SelectActivityScreen').SelectActivityScreen

export const newBookingRoutes = {
  BookingCalendarScreen: {
    getComponent: lazyScreen('BookingCalendarScreen'),
    options: [headerHidden, modal],
  },
  BookingDetailsScreen: {
    getComponent: lazyScreen('BookingDetailsScreen'),
    options: [...step, title('navigation.header.booking.details_v2')],
  },
  AddOnsScreen: {
    getComponent: lazyScreen('AddOnsScreen'),
    options: [...step, title('navigation.screen_title.add_ons')],
  },
  HostRulesScreen: {
    getComponent: lazyScreen('HostRulesScreen'),
    options: [...step, title('screens.host_rules_v2.title')],
  },
  SelectActivityScreen: {
    getComponent: getActivityScreen,
    options: [
      ...picker,
      title('screens.select_activity_v2.title'),
      largeTitle,
      rightButton(() => require('./activity/SelectActivityScreen').SaveActivityButton),
    ],
  },
  SelectBillingScreen: {
    getComponent: lazyScreen('SelectBilling'),
    options: [...picker, flatHeader, emptyTitle, closeBack],
    initialParams: { fromBooking: true },
  },
} satisfies ScreenRoutes

/** The same picker for a search. */
export const searchActivityRoutes = {
  SelectActivityScreen: {
    getComponent: getActivityScreen,
    options: [...picker, title('screens.select_activity.title')],
  },
} satisfies ScreenRoutes
