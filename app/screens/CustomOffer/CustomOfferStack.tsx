import { useRoute, type RouteProp } from '@react-navigation/native'
import { BouncyLoader } from 'app/components/buttons/BouncyLoader'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { LoadFailure } from 'app/components/text/LoadFailure'
import { RouteStack } from 'app/navigation/RouteStack'
import { useBooking } from 'app/records/bookings/useBooking'
import type { CustomOfferParams } from './customOfferParams'
import { customOfferStepRoutes } from './customOfferStepRoutes'
import { CustomOfferQuoteContextProvider } from './offer/CustomOfferQuoteContext'

/** A host changes a booking, or invites the guest to one. */
export function CustomOfferStack() {
  const { bookingId } = useRoute<RouteProp<CustomOfferParams, 'CustomOfferStack'>>().params
  const { booking, hasFailed, load } = useBooking(bookingId)
  if (!booking) {
    return (
      <ScreenContainer>
        {hasFailed ? <LoadFailure onRetry={load} /> : <BouncyLoader />}
      </ScreenContainer>
    )
  }
  return (
    <CustomOfferQuoteContextProvider booking={booking}>
      <RouteStack routes={customOfferStepRoutes} isTracked={false} />
    </CustomOfferQuoteContextProvider>
  )
}
