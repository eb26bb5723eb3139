import { RouteStack } from 'app/navigation/RouteStack'
import {
  closeBack,
  defaultScreenOptions as defaults,
  flatHeader,
  header,
  modalSlide,
  overlay,
  title,
} from 'app/navigation/screenPresets'
import { GuestUpdateAddons } from './GuestUpdateAddons'
import { GuestUpdateBooking } from './GuestUpdateBooking'
import { GuestUpdateCalendar } from './GuestUpdateCalendar'
import { GuestUpdateCheckoutScreen } from './GuestUpdateCheckoutScreen'
import { ReviewPricingContextProvider } from './ReviewPricingContext'

const step = [defaults, header, flatHeader]
const card = [...step, modalSlide, overlay, title('bookings.navigation_title.booking_update')]

const routes = {
  GuestUpdateBooking: { getComponent: () => GuestUpdateBooking, options: card },
  GuestUpdateCalendar: { getComponent: () => GuestUpdateCalendar, options: [...card, closeBack] },
  GuestUpdateAddons: {
    getComponent: () => GuestUpdateAddons,
    options: [...step, title('components.add_ons.title')],
  },
  GuestUpdateCheckoutScreen: {
    getComponent: () => GuestUpdateCheckoutScreen,
    options: [...step, title('navigation.screen_title.checkout')],
  },
}

/** The steps in which a guest changes a booking. */
export const GuestUpdateStack = () => (
  <ReviewPricingContextProvider>
    <RouteStack routes={routes} />
  </ReviewPricingContextProvider>
)
