import { lazyScreen } from 'app/navigation/lazyScreen'
import {
  closeBack,
  defaultScreenOptions,
  header,
  modalSlide,
  overlay,
  title,
} from 'app/navigation/screenPresets'
import type { ScreenRoutes } from 'app/navigation/screenRoutes'

/** The receipt of a booking, where requests, changes and offers are also accepted or declined. */
export const bookingReceiptRoutes = {
  BookingDetails: {
    getComponent: lazyScreen('BookingReceiptScreen'),
    options: [
      defaultScreenOptions,
      modalSlide,
      overlay,
      closeBack,
      header,
      title('bookings.navigation_title.booking_details'),
    ],
    initialParams: { showUpdateRequest: false },
    recordParam: 'bookingId',
  },
} satisfies ScreenRoutes
