import { useRoute, type RouteProp } from '@react-navigation/native'
import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react'
import { StyleSheet, Text, View, type ScrollView } from 'react-native'
import { useDispatch } from 'react-redux'
import { BouncyLoader } from 'app/components/buttons/BouncyLoader'
import { KeyboardAvoidingScrollView } from 'app/components/layout/KeyboardAvoidingScrollView'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { Navigate } from 'app/navigation/navigationService'
import { useRunWhileFocused } from 'app/navigation/useRunWhileFocused'
import { useTellFailure } from 'app/navigation/useTellFailure'
import { BookingStatus } from 'app/records/bookings/bookingStates'
import { useBooking } from 'app/records/bookings/useBooking'
import { BookingFailure } from 'app/screens/ManageBooking/BookingFailure'
import { ActivityDetails } from 'app/screens/ManageBooking/ActivityDetails'
import type { ManageBookingParams } from 'app/screens/ManageBooking/manageBookingParams'
import {
  clearGuestCancelReason,
  guestCancelQuoteRequest,
  openGuestCancellation,
  setGuestCancelBookingStatus,
} from 'app/screens/ManageBooking/manageBookingSlice'
import { useManagedBooking } from 'app/screens/ManageBooking/useManagedBooking'
import { FAILURE, IDLE, LOADING, SUCCESS } from 'app/services/values/constants'
import { legacyTheme } from 'app/theme/legacyTheme'
import { CancelBookingSection } from './CancelBookingSection'
import { useCancellationQuote } from './useCancellationQuote'

/** A guest cancels a booking, and sees before what it gives back. */
export function GuestCancelBooking() {
  const dispatch = useDispatch()
  const scrollRef = useRef<ScrollView>(null)
  const { bookingId } = useRoute<RouteProp<ManageBookingParams, 'GuestCancelBooking'>>().params
  const { booking, hasFailed, load } = useBooking(bookingId)
  const { guestCancelBookingStatus: status, bookingActionLoading: isQuoteLoading } =
    useManagedBooking(bookingId)
  const quote = useCancellationQuote(bookingId, booking)

  const openBooking = () => Navigate('ManageBooking', { bookingId })
  const askForQuote = () => void dispatch(guestCancelQuoteRequest({ bookingId }))
  // The server may have cancelled the booking, and only its answer was lost.
  const isCancelled = booking?.details?.obj_state === BookingStatus.Cancelled
  useRunWhileFocused(() => {
    if (status === SUCCESS || isCancelled) openBooking()
  }, [status, isCancelled])
  const tellFailure = useTellFailure()
  const onFailure = useEffectEvent(() => {
    void tellFailure('', localized('common.exceptions.something_went_wrong'))
    // The booking may have changed in the meantime.
    askForQuote()
    dispatch(setGuestCancelBookingStatus({ bookingId, status: IDLE }))
  })
  useEffect(() => {
    if (status === FAILURE) onFailure()
  }, [status])
  useLayoutEffect(() => {
    dispatch(openGuestCancellation({ bookingId }))
  }, [dispatch, bookingId])
  useEffect(() => () => void dispatch(clearGuestCancelReason({ bookingId })), [dispatch, bookingId])

  if (!booking && hasFailed) return <BookingFailure onRetry={load} />
  if (!booking || status === LOADING || isQuoteLoading)
    return <BouncyLoader containerStyle={styles.loader} />

  return (
    <ScreenContainer edges={['bottom']}>
      <KeyboardAvoidingScrollView
        scrollRef={scrollRef}
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
      >
        <Text
          style={legacyTheme.corvantiaTypography.Regular}
          testID={resolveTestID(testIDs.screens.manageBooking.guestCancelBooking.descriptionLabel)}
        >
          {localized('bookings.cancel_booking.please_review')}
        </Text>
        <CancelBookingSection
          bookingId={bookingId}
          booking={booking}
          quote={quote}
          askForQuote={askForQuote}
          scrollTo={(y) => scrollRef.current?.scrollTo({ y, animated: true })}
        />
        <View style={styles.band} />
        <ActivityDetails booking={booking} />
      </KeyboardAvoidingScrollView>
    </ScreenContainer>
  )
}

const { colors } = legacyTheme

const styles = StyleSheet.create({
  loader: { backgroundColor: colors.white },
  content: { padding: 16, paddingBottom: 40 },
  band: { height: 10, marginVertical: 24, marginHorizontal: -16, backgroundColor: colors.gray100 },
})
