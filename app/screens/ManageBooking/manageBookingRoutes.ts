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

const card = [defaults, modalSlide, overlay, closeBack]
const guestCancel = [...card, header, title('bookings.navigation_title.guest_cancel_booking')]

export const manageBookingRoutes = {
  ManageBooking: {
    getComponent: lazyScreen('ManageBooking'),
    options: [defaults, header, emptyTitle],
    recordParam: 'bookingId',
  },
  WithdrawBooking: {
    getComponent: lazyScreen('WithdrawBooking'),
    options: [...card, header, title('bookings.navigation_title.withdraw_booking')],
  },
  CorvantiaCredit: {
    getComponent: lazyScreen('CorvantiaCredit'),
    options: guestCancel,
  },
  GuestCancelBooking: {
    getComponent: lazyScreen('GuestCancelBooking'),
    options: guestCancel,
  },
  HostCancelBooking: {
    getComponent: lazyScreen('HostCancelBooking'),
    options: [...card, header, title('bookings.navigation_title.host_cancel_booking')],
  },
  CancellationDetails: {
    getComponent: lazyScreen('CancellationDetails'),
    options: [...card, header, title('manage_booking.cancellation_details.title')],
  },
  DeclineRequestForm: {
    getComponent: lazyScreen('DeclineRequestForm'),
    options: [...card, header, title('manage_booking.decline_booking.title')],
  },
  ManagePayments: {
    getComponent: lazyScreen('ManagePayments'),
    options: [...card, header, emptyTitle],
  },
  UpdatePayment: {
    getComponent: lazyScreen('UpdatePayment'),
    options: card,
  },
  CalendarUpdatedModal: {
    getComponent: lazyScreen('CalendarUpdatedModal'),
    options: [headerHidden, overlay, modalSlide, transparent],
  },
} satisfies ScreenRoutes
