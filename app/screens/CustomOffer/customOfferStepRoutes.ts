import { lazyScreen } from 'app/navigation/lazyScreen'
import {
  closeBack,
  defaultScreenOptions,
  header,
  modalSlide,
  overlay,
  rightButton,
  title,
} from 'app/navigation/screenPresets'
import type { ScreenRoutes } from 'app/navigation/screenRoutes'

const step = [defaultScreenOptions, header, modalSlide, overlay]
const bookingUpdate = title('bookings.navigation_title.booking_update')

/** The way through an offer. */
export const customOfferStepRoutes = {
  CustomOfferBooking: {
    getComponent: lazyScreen('CustomOfferBooking'),
    options: [...step, bookingUpdate],
  },
  GuestUpdateCalendar: {
    getComponent: lazyScreen('GuestUpdateCalendar'),
    options: [...step, closeBack, bookingUpdate],
  },
  CustomOfferAddons: {
    getComponent: lazyScreen('CustomOfferAddons'),
    options: [
      ...step,
      closeBack,
      title('navigation.screen_title.add_ons'),
      rightButton(() => require('./offer/CreateAddonHeaderButton').CreateAddonHeaderButton),
    ],
  },
  CreateAddon: {
    getComponent: lazyScreen('CreateAddon'),
    options: [...step, closeBack, title('create_addon.title')],
  },
  CustomOfferCheckout: {
    getComponent: lazyScreen('CustomOfferCheckout'),
    options: [...step, closeBack, title('manage_booking.host_status.review_custom_offer')],
  },
} satisfies ScreenRoutes
