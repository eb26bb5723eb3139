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

/** The offers of hosts. */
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
} satisfies ScreenRoutes
