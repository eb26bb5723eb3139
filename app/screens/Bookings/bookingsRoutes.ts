import { lazyScreen } from 'app/navigation/lazyScreen'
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
    getComponent: lazyScreen('GuestListScreen'),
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
    getComponent: lazyScreen('AttendeeInviteScreen'),
    options: [defaults],
  },
  RulesScreen: {
    getComponent: lazyScreen('RulesScreen'),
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
    getComponent: lazyScreen('RNWebView'),
    options: [defaults, header, emptyTitle],
  },

  BookingsScreen: {
    getComponent: lazyScreen('BookingsScreen'),
    options: [
      defaults,
      header,
      title('bookings.navigation_title.bookings'),
      flatHeader,
      { headerTintColor: 'transparent' },
    ],
  },
  BookDetailsScreen: {
    getComponent: lazyScreen('BookDetailsScreen'),
    options: [defaults],
  },
  EventDetailsScreen: {
    getComponent: lazyScreen('EventDetailsScreen'),
    options: [defaults, header, title('screens.event_details.event_descriptions.event')],
  },
  InviteMenuBottomScreen: {
    getComponent: lazyScreen('InviteMenuBottomScreen'),
    options: [headerHidden, transparent, overlay, modalSlide],
  },
  CreateInviteScreen: {
    getComponent: lazyScreen('CreateInviteScreen'),
    options: invite,
  },
  SendInviteScreen: {
    getComponent: lazyScreen('SendInvite'),
    options: invite,
  },
} satisfies ScreenRoutes
