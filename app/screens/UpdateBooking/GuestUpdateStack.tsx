import { useRoute, type RouteProp } from '@react-navigation/native'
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
import type { BookingBundle } from 'app/records/bookings/bookingBundle'
import { BookingPlaceholder } from 'app/screens/ManageBooking/BookingPlaceholder'
import { useBookingToChange } from 'app/screens/ManageBooking/useBookingToChange'
import { useLeaveWhenInactive } from 'app/screens/ManageBooking/useLeaveWhenInactive'
import { ProcessBookingModal } from 'app/screens/NewBooking/ProcessBookingModal'
import { GuestUpdateAddons } from './GuestUpdateAddons'
import { GuestUpdateBooking } from './GuestUpdateBooking'
import { GuestUpdateCalendar } from './GuestUpdateCalendar'
import { GuestUpdateCheckoutScreen } from './GuestUpdateCheckoutScreen'
import { ReviewPricingContextProvider } from './ReviewPricingContext'
import type { UpdateBookingParams } from './updateBookingParams'
import { useBookingChange } from './useBookingChange'
import { useUpdateOutcome } from './useUpdateOutcome'

const step = [defaults, header, flatHeader]
const card = [...step, modalSlide, overlay, title('bookings.navigation_title.booking_update')]

export const guestUpdateStepRoutes = {
  // The stack itself is the route GuestUpdateBooking, and a nested route can't have the same name.
  GuestUpdateBookingForm: { getComponent: () => GuestUpdateBooking, options: card },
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
export function GuestUpdateStack() {
  const { bookingId } = useRoute<RouteProp<UpdateBookingParams, 'GuestUpdateBooking'>>().params
  const { booking, hasFailed, load } = useBookingToChange(bookingId)
  if (booking) return <Steps booking={booking} />
  return <BookingPlaceholder hasFailed={hasFailed} onRetry={load} />
}

function Steps({ booking }: { booking: BookingBundle }) {
  const bookingId = booking.details?.booking_id ?? ''
  const { isUpdateProcessing } = useBookingChange(bookingId)
  // The guest may go back a step while the change is being sent.
  useUpdateOutcome(bookingId)
  useLeaveWhenInactive(bookingId, isUpdateProcessing)
  return (
    <ReviewPricingContextProvider booking={booking}>
      <RouteStack routes={guestUpdateStepRoutes} />
      {isUpdateProcessing && <ProcessBookingModal />}
    </ReviewPricingContextProvider>
  )
}
