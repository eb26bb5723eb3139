import { useIsFocused, useRoute, type RouteProp } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { BouncyLoader } from 'app/components/buttons/BouncyLoader'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { LoadFailure } from 'app/components/text/LoadFailure'
import { RouteStack } from 'app/navigation/RouteStack'
import {
  selectActiveBookingId,
  selectHasBookingFailed,
} from 'app/records/bookings/bookingsSelectors'
import { getActiveBookingRequest } from 'app/records/bookings/bookingsSlice'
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

  // A message that is read in between opens its own booking, and leaves alone what the host has written.
  const isFocused = useIsFocused()
  useEffect(() => {
    if (!isOpen && isFocused) dispatch(getActiveBookingRequest({ bookingId }))
  }, [dispatch, isOpen, isFocused, bookingId])
  const [hasBegun, setHasBegun] = useState(isOpen)
  if (isOpen && !hasBegun) setHasBegun(true)

  return (
    <>
      {hasBegun && (
        <CustomOfferQuoteContextProvider bookingId={bookingId}>
          <RouteStack routes={customOfferStepRoutes} isTracked={false} />
        </CustomOfferQuoteContextProvider>
      )}
      {!isOpen && (
        <View style={StyleSheet.absoluteFill}>
          <ScreenContainer>
            {hasFailed ? (
              <LoadFailure onRetry={() => void dispatch(getActiveBookingRequest({ bookingId }))} />
            ) : (
              <BouncyLoader />
            )}
          </ScreenContainer>
        </View>
      )}
    </>
  )
}
