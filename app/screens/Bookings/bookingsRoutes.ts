/*
 * Describes how the navigator opens the booking and invitation screens: which component to load,
 * which parameter names the record shown, and which presets style the header and the transition.
 * The keys match the screen names in the params type. Screens load lazily, through `lazyScreen`.
 */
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

/**
 * Shared by the two screens for writing and sending an invitation, so that both slide up over the
 * current screen without a header.
 */
const invite = [defaults, headerHidden, modalSlide, overlay]

/**
 * `satisfies` checks the entries against the route type but keeps their exact keys. `recordParam`
 * names the parameter that holds the id, and the rules screen accepts either of two. The
 * attendee's invitation takes its pid without "pid-", hence its `recordPrefix`: "slow-light"
 * stands for the record "pid-slow-light". The name passed to `lazyScreen` can differ from the
 * route's key, as with `BookDetailsScreen`, so renaming one does not rename the other.
 */
export const bookingsRoutes = {
  GuestListScreen: {
    recordParam: 'pid',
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
    recordParam: 'pid',
    recordPrefix: 'pid-',
    getComponent: lazyScreen('AttendeeInviteScreen'),
    options: [defaults],
  },
  RulesScreen: {
    recordParam: ['pid', 'bookingId'],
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
    recordParam: 'bookingId',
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
    recordParam: 'bookingId',
    getComponent: lazyScreen('BookingOverviewScreen'),
    options: [defaults],
  },
  EventDetailsScreen: {
    recordParam: 'pid',
    getComponent: lazyScreen('EventDetailsScreen'),
    options: [defaults, header, title('screens.event_details.event_descriptions.event')],
  },
  InviteMenuBottomScreen: {
    recordParam: 'bookingId',
    getComponent: lazyScreen('InviteMenuBottomScreen'),
    options: [headerHidden, transparent, overlay, modalSlide],
  },
  CreateInviteScreen: {
    recordParam: 'bookingId',
    getComponent: lazyScreen('CreateInviteScreen'),
    options: invite,
  },
  SendInviteScreen: {
    recordParam: 'bookingId',
    getComponent: lazyScreen('SendInvite'),
    options: invite,
  },
} satisfies ScreenRoutes
