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
    getComponent: () => require('./GuestUpdateStack').GuestUpdateStack,
    options: [headerHidden],
  },
  CreateReviewScreen: {
    getComponent: () => require('./reviews/CreateReviewScreen').CreateReviewScreen,
    options: [defaults, header, emptyTitle, overlay, closeBack, modalSlide],
    initialParams: { activeReviewIndex: 0, transactabilityBlocker: false },
  },
} satisfies ScreenRoutes
