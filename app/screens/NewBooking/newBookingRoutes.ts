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
  title,
} from 'app/navigation/screenPresets'
import type { ScreenRoutes } from 'app/navigation/screenRoutes'

const step = [defaults, header, flatHeader, largeTitle]
const picker = [defaults, modalSlide, overlay, header]

export const newBookingRoutes = {
  BookingCalendarScreen: {
    getComponent: () => require('./calendar/BookingCalendarScreen').BookingCalendarScreen,
    options: [headerHidden, modal],
  },
  BookingDetailsScreen: { options: [...step, title('navigation.header.booking.details_v2')] },
  AddOnsScreen: { options: [...step, title('navigation.screen_title.add_ons')] },
  HostRulesScreen: { options: [...step, title('screens.host_rules_v2.title')] },
  SelectActivityScreen: {
    options: [...picker, title('screens.select_activity_v2.title'), largeTitle],
  },
  SelectBillingScreen: {
    options: [...picker, flatHeader, emptyTitle, closeBack],
    initialParams: { fromBooking: true },
  },
} satisfies ScreenRoutes

/** The same picker for a search. */
export const searchActivityRoutes = {
  SelectActivityScreen: { options: [...picker, title('screens.select_activity.title')] },
} satisfies ScreenRoutes
