/*
 * Registers the screens for managing a booking, each with a lazily loaded component, its presets
 * and the parameter that identifies it. The names match the keys of `ManageBookingParams`, so a
 * new screen needs an entry in both.
 */
import { lazyScreen } from 'app/navigation/lazyScreen'
import {
  closeBack,
  defaultScreenOptions as defaults,
  emptyTitle,
  header,
  headerHidden,
  modalSlide,
  overlay,
  title,
  transparent,
} from 'app/navigation/screenPresets'
import type { ScreenRoutes } from 'app/navigation/screenRoutes'

/**
 * Shared by the screens that slide in over the booking. `ManageBooking` itself and
 * `CalendarUpdatedModal` list their own presets.
 */
const card = [defaults, modalSlide, overlay, closeBack]

/** Each of these screens belongs to one booking, and can be open once per booking. */
const recordParam = 'bookingId'

/**
 * Both ways for a guest to cancel, for credits or for money, carry the same title.
 */
const guestCancel = [...card, header, title('bookings.navigation_title.guest_cancel_booking')]

/**
 * `satisfies` checks the entries but keeps their exact names in the type, which a `ScreenRoutes`
 * annotation would widen.
 */
export const manageBookingRoutes = {
  ManageBooking: {
    getComponent: lazyScreen('ManageBooking'),
    options: [defaults, header, emptyTitle],
    recordParam,
  },
  WithdrawBooking: {
    getComponent: lazyScreen('WithdrawBooking'),
    options: [...card, header, title('bookings.navigation_title.withdraw_booking')],
    recordParam,
  },
  CorvantiaCredit: {
    getComponent: lazyScreen('CorvantiaCredit'),
    options: guestCancel,
    recordParam,
  },
  GuestCancelBooking: {
    getComponent: lazyScreen('GuestCancelBooking'),
    options: guestCancel,
    recordParam,
  },
  HostCancelBooking: {
    getComponent: lazyScreen('HostCancelBooking'),
    options: [...card, header, title('bookings.navigation_title.host_cancel_booking')],
    recordParam,
  },
  CancellationDetails: {
    getComponent: lazyScreen('CancellationDetails'),
    options: [...card, header, title('manage_booking.cancellation_details.title')],
    recordParam,
  },
  DeclineRequestForm: {
    getComponent: lazyScreen('DeclineRequestForm'),
    options: [...card, header, title('manage_booking.decline_booking.title')],
    recordParam,
  },
  ManagePayments: {
    getComponent: lazyScreen('ManagePayments'),
    options: [...card, header, emptyTitle],
    recordParam,
  },
  UpdatePayment: {
    getComponent: lazyScreen('UpdatePayment'),
    options: card,
    recordParam,
  },
  CalendarUpdatedModal: {
    getComponent: lazyScreen('CalendarUpdatedModal'),
    options: [headerHidden, overlay, modalSlide, transparent],
    recordParam,
  },
} satisfies ScreenRoutes
