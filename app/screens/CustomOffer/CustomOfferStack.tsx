/*
 * Loads the booking named by the route before any step is shown, with a placeholder that can retry
 * meanwhile, and then shares its quote with the steps through a context.
 */
import { useRoute, type RouteProp } from '@react-navigation/native'
import { RouteStack } from 'app/navigation/RouteStack'
import { BookingPlaceholder } from 'app/screens/ManageBooking/BookingPlaceholder'
import { useBookingToChange } from 'app/screens/ManageBooking/useBookingToChange'
import type { CustomOfferParams } from './customOfferParams'
import { customOfferStepRoutes, invitationStepRoutes } from './customOfferStepRoutes'
import {
  CustomOfferQuoteContextProvider,
  useCustomOfferQuote,
} from './offer/CustomOfferQuoteContext'

/** The steps in which a host offers a change of a booking, or invites the guest to book. */
export function CustomOfferStack() {
  const { bookingId } = useRoute<RouteProp<CustomOfferParams, 'CustomOfferStack'>>().params
  const { booking, hasFailed, load } = useBookingToChange(bookingId)
  if (!booking) return <BookingPlaceholder hasFailed={hasFailed} onRetry={load} />
  return (
    <CustomOfferQuoteContextProvider booking={booking}>
      <Steps />
    </CustomOfferQuoteContextProvider>
  )
}

/**
 * A component of its own because the quote can be read only below the provider, which
 * CustomOfferStack itself renders.
 */
function Steps() {
  const { isChange } = useCustomOfferQuote()
  const routes = isChange ? customOfferStepRoutes : invitationStepRoutes
  return <RouteStack routes={routes} isTracked={false} />
}
