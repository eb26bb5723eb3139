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
    getComponent: () => require('./offer/CustomOfferBooking').CustomOfferBooking,
    options: [...step, bookingUpdate],
  },
  GuestUpdateCalendar: {
    getComponent: () =>
      require('app/screens/UpdateBooking/GuestUpdateCalendar').GuestUpdateCalendar,
    options: [...step, closeBack, bookingUpdate],
  },
  CustomOfferAddons: {
    getComponent: () => require('./offer/CustomOfferAddons').CustomOfferAddons,
    options: [
      ...step,
      closeBack,
      title('navigation.screen_title.add_ons'),
      rightButton(() => require('./offer/CreateAddonHeaderButton').CreateAddonHeaderButton),
    ],
  },
  CreateAddon: {
    getComponent: () => require('./addon/CreateAddon').CreateAddon,
    options: [...step, closeBack, title('create_addon.title')],
  },
  CustomOfferCheckout: {
    getComponent: () => require('./offer/CustomOfferCheckout').CustomOfferCheckout,
    options: [...step, closeBack, title('manage_booking.host_status.review_custom_offer')],
  },
} satisfies ScreenRoutes
