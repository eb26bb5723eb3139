import { convertToSentenceCase } from 'app/i18n/labels'
import { localized } from 'app/i18n/localized'
import { lazyButton, lazyScreen } from 'app/navigation/lazyScreen'
import {
  closeBack,
  defaultScreenOptions,
  header,
  modalSlide,
  overlay,
  rightButton,
  type ScreenPreset,
  title,
  titled,
} from 'app/navigation/screenPresets'
import type { ScreenRoutes } from 'app/navigation/screenRoutes'
import type { CustomOfferParams } from './customOfferParams'

const step = [defaultScreenOptions, header, modalSlide, overlay]
const bookingUpdate = title('bookings.navigation_title.booking_update')

const addonTitle: ScreenPreset = ({ route }) => {
  const { item } = (route.params ?? {}) as NonNullable<CustomOfferParams['CreateAddon']>
  return titled(localized(item ? 'create_addon.edit_item.title' : 'create_addon.title'))
}

/** The steps of an offer that changes a booking. */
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
      rightButton(lazyButton('CreateAddonHeaderButton')),
    ],
  },
  CreateAddon: {
    getComponent: lazyScreen('CreateAddon'),
    options: [...step, closeBack, addonTitle],
  },
  CustomOfferCheckout: {
    getComponent: lazyScreen('CustomOfferCheckout'),
    options: [...step, closeBack, title('manage_booking.host_status.review_custom_offer')],
  },
} satisfies ScreenRoutes

export const getOfferTitle = () => convertToSentenceCase(localized('booking_statuses.custom_offer'))
const customOffer = () => titled(getOfferTitle())

/** The same steps with other titles, for when there is no booking to change. */
export const invitationStepRoutes = {
  ...customOfferStepRoutes,
  CustomOfferBooking: {
    ...customOfferStepRoutes.CustomOfferBooking,
    options: [...step, customOffer],
  },
  GuestUpdateCalendar: {
    ...customOfferStepRoutes.GuestUpdateCalendar,
    options: [...step, closeBack, customOffer],
  },
} satisfies ScreenRoutes
