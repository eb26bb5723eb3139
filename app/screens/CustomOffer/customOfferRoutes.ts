import { lazyScreen } from 'app/navigation/lazyScreen'
import {
  closeBack,
  defaultScreenOptions as defaults,
  header,
  headerHidden,
  modalSlide,
  overlay,
  title,
} from 'app/navigation/screenPresets'
import type { ScreenRoutes } from 'app/navigation/screenRoutes'

const card = [defaults, modalSlide, overlay, closeBack, header]

/** The offers of hosts, and the review in which requests, changes and offers are answered. */
export const customOfferRoutes = {
  CustomOfferStack: {
    getComponent: lazyScreen('CustomOfferStack'),
    options: [headerHidden],
    recordParam: 'bookingId',
  },
  WithdrawOffer: {
    getComponent: lazyScreen('WithdrawOffer'),
    options: [...card, title('bookings.navigation_title.withdraw_booking')],
    recordParam: 'bookingId',
  },
  BookingDetails: {
    getComponent: lazyScreen('BookingReceiptScreen'),
    options: [...card, title('bookings.navigation_title.booking_details')],
    initialParams: { showUpdateRequest: false },
    recordParam: 'bookingId',
  },
} satisfies ScreenRoutes
