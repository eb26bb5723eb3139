import {
  closeBack,
  defaultScreenOptions as defaults,
  emptyTitle,
  header,
  headerHidden,
  modalSlide,
  overlay,
  title,
} from 'app/navigation/screenPresets'
import type { ScreenRoutes } from 'app/navigation/screenRoutes'

const card = [defaults, header, modalSlide, overlay, closeBack]
const guestCancel = {
  options: [...card, title('bookings.navigation_title.guest_cancel_booking')],
}

/** Changing, cancelling and reviewing a booking. */
export const updateBookingRoutes = {
  CancellationDetails: {
    options: [...card, title('manage_booking.cancellation_details.title')],
  },
  GuestCancelBooking: guestCancel,
  CorvantiaCredit: guestCancel,
  HostCancelBooking: {
    options: [...card, title('bookings.navigation_title.host_cancel_booking')],
  },
  GuestUpdateBooking: {
    getComponent: () => require('./GuestUpdateStack').GuestUpdateStack,
    options: [headerHidden],
  },
  CreateReviewScreen: {
    getComponent: () => require('./reviews/CreateReviewScreen').CreateReviewScreen,
    options: [defaults, header, emptyTitle, overlay, closeBack, modalSlide],
    initialParams: { activeReviewIndex: 0, transactabilityBlocker: false },
  },
} satisfies ScreenRoutes
