import { lazyScreen } from 'app/navigation/lazyScreen'
import {
  closeBack,
  defaultScreenOptions as defaults,
  emptyTitle,
  header,
  headerHidden,
  modalSlide,
  overlay,
} from 'app/navigation/screenPresets'
import type { ScreenRoutes } from 'app/navigation/screenRoutes'

/** Changing and reviewing a booking. */
export const updateBookingRoutes = {
  GuestUpdateBooking: {
    getComponent: lazyScreen('GuestUpdateStack'),
    options: [headerHidden],
    recordParam: 'bookingId',
  },
  SettlePayment: {
    getComponent: lazyScreen('SettlePayment'),
    options: [defaults, modalSlide, overlay, closeBack],
    recordParam: 'bookingId',
  },
  CreateReviewScreen: {
    getComponent: lazyScreen('CreateReviewScreen'),
    options: [defaults, header, emptyTitle, overlay, closeBack, modalSlide],
    initialParams: { activeReviewIndex: 0, transactabilityBlocker: false },
    recordParam: 'bookingId',
  },
} satisfies ScreenRoutes
