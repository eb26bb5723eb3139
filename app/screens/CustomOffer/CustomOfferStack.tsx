import { useRoute, type RouteProp } from '@react-navigation/native'
import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { BouncyLoader } from 'app/components/buttons/BouncyLoader'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { LoadFailure } from 'app/components/text/LoadFailure'
import { RouteStack } from 'app/navigation/RouteStack'
import {
  selectActiveBookingId,
  selectHasBookingFailed,
} from 'app/screens/Bookings/bookingsSelectors'
import { getActiveBookingRequest } from 'app/screens/Bookings/bookingsSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import type { CustomOfferParams } from './customOfferParams'
import { customOfferStepRoutes } from './customOfferStepRoutes'
import { CustomOfferQuoteContextProvider } from './offer/CustomOfferQuoteContext'

/** A host changes a booking, or invites the guest to one. */
export function CustomOfferStack() {
  const dispatch = useDispatch()
  const { bookingId } = useRoute<RouteProp<CustomOfferParams, 'CustomOfferStack'>>().params
  const isOpen = useAppSelector(selectActiveBookingId) === bookingId
  const hasFailed = useAppSelector((state) => selectHasBookingFailed(state, bookingId))

  useEffect(() => {
    if (!isOpen) dispatch(getActiveBookingRequest({ bookingId }))
  }, [dispatch, isOpen, bookingId])

  if (!isOpen) {
    return (
      <ScreenContainer>
        {hasFailed ? (
          <LoadFailure onRetry={() => void dispatch(getActiveBookingRequest({ bookingId }))} />
        ) : (
          <BouncyLoader />
        )}
      </ScreenContainer>
    )
  }
  return (
    <CustomOfferQuoteContextProvider>
      <RouteStack routes={customOfferStepRoutes} />
    </CustomOfferQuoteContextProvider>
  )
}
