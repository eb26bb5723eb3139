import {
  closeBack,
  defaultScreenOptions as defaults,
  emptyTitle,
  flatHeader,
  header,
  headerHidden,
  modalSlide,
  overlay,
  title,
  transparent,
} from 'app/navigation/screenPresets'
import type { ScreenRoutes } from 'app/navigation/screenRoutes'

const invite = [defaults, headerHidden, modalSlide, overlay]

export const bookingsRoutes = {
  GuestListScreen: {
    getComponent: () => require('./invites/GuestListScreen').GuestListScreen,
    options: [
      defaults,
      modalSlide,
      overlay,
      header,
      title('guest_list.navigation_header.guest_list'),
      closeBack,
    ],
  },
  AttendeeInviteScreen: {
    getComponent: () => require('./invites/AttendeeInviteScreen').AttendeeInviteScreen,
    options: [defaults],
  },
  RulesScreen: {
    getComponent: () => require('./details/RulesScreen').RulesScreen,
    options: [
      defaults,
      header,
      modalSlide,
      overlay,
      title('rules.navigation_header.navigation_title'),
      closeBack,
    ],
  },
  RNWebView: {
    getComponent: () => require('./details/RNWebView').RNWebView,
    options: [defaults, header, emptyTitle],
  },

  BookingsScreen: {
    getComponent: () => require('./list/BookingsScreen').BookingsScreen,
    options: [
      defaults,
      header,
      title('bookings.navigation_title.bookings'),
      flatHeader,
      { headerTintColor: 'transparent' },
    ],
  },
  BookDetailsScreen: {
    getComponent: () => require('./details/BookDetailsScreen').BookDetailsScreen,
    options: [defaults],
  },
  EventDetailsScreen: {
    getComponent: () => require('./invites/EventDetailsScreen').EventDetailsScreen,
    options: [defaults, header, title('screens.event_details.event_descriptions.event')],
  },
  InviteMenuBottomScreen: {
    getComponent: () => require('./invites/InviteMenuBottomScreen').InviteMenuBottomScreen,
    options: [headerHidden, transparent, overlay, modalSlide],
  },
  CreateInviteScreen: {
    getComponent: () => require('./invites/CreateInviteScreen').CreateInviteScreen,
    options: invite,
  },
  SendInviteScreen: {
    getComponent: () => require('./invites/SendInvite').SendInvite,
    options: invite,
  },
} satisfies ScreenRoutes
