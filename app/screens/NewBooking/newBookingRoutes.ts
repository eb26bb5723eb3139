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
    getComponent: () => require('./BookingCalendarScreen').BookingCalendarScreen,
    options: [headerHidden, modal],
  },
  BookingDetailsScreen: {
    getComponent: () => require('./details/BookingDetailsScreen').BookingDetailsScreen,
    options: [...step, title('navigation.header.booking.details_v2')],
  },
  AddOnsScreen: {
    getComponent: () => require('./addOns/AddOnsScreen').AddOnsScreen,
    options: [...step, title('navigation.screen_title.add_ons')],
  },
  HostRulesScreen: {
    getComponent: () => require('./hostRules/HostRulesScreen').HostRulesScreen,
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
    getComponent: () => require('./billing/SelectBilling').SelectBilling,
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
