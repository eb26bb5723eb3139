import { useEffect, useLayoutEffect, useRef } from 'react'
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
import { showDialog } from 'app/platform/views/dialog'
import { selectActiveBookingStatus } from 'app/records/bookings/bookingsSelectors'
import { BookingStatus } from 'app/records/bookings/bookingStates'
import { BookingFailure } from 'app/screens/ManageBooking/BookingFailure'
import { ActivityDetails } from 'app/screens/ManageBooking/ActivityDetails'
import {
  selectBookingActionLoading,
  selectGuestCancelBookingStatus,
} from 'app/screens/ManageBooking/manageBookingSelectors'
import {
  clearGuestCancelReason,
  guestCancelQuoteRequest,
  openGuestCancellation,
  setGuestCancelBookingStatus,
} from 'app/screens/ManageBooking/manageBookingSlice'
import { useOwnBooking } from 'app/screens/ManageBooking/useOwnBooking'
import { FAILURE, IDLE, LOADING, SUCCESS } from 'app/services/values/constants'
import { useAppSelector } from 'app/session/useAppSelector'
import { legacyTheme } from 'app/theme/legacyTheme'
import { CancelBookingSection } from './CancelBookingSection'
import { useCancellationQuote } from './useCancellationQuote'

/** A guest cancels the open booking, and sees before what it gives back. */
export function GuestCancelBooking() {
  const dispatch = useDispatch()
  const scrollRef = useRef<ScrollView>(null)
  const { bookingId, isHeld, hasFailed, load } = useOwnBooking()
  const status = useAppSelector(selectGuestCancelBookingStatus)
  const isQuoteLoading = useAppSelector(selectBookingActionLoading)
  const quote = useCancellationQuote()

  const openBooking = () => Navigate('ManageBooking', { bookingId })
  const askForQuote = () => void dispatch(guestCancelQuoteRequest({ bookingId }))
  // The server may have cancelled the booking, and only its answer was lost.
  const isCancelled =
    useAppSelector(selectActiveBookingStatus) === BookingStatus.Cancelled && isHeld
  useRunWhileFocused(() => {
    if (status === SUCCESS || isCancelled) openBooking()
    else if (status === FAILURE) {
      void showDialog('', localized('common.exceptions.something_went_wrong'))
      // The booking may have changed in the meantime.
      askForQuote()
      dispatch(setGuestCancelBookingStatus(IDLE))
    }
  }, [status, isCancelled])
  useLayoutEffect(() => {
    dispatch(openGuestCancellation({ bookingId }))
  }, [dispatch, bookingId])
  useEffect(() => () => void dispatch(clearGuestCancelReason()), [dispatch])

  if (!isHeld && hasFailed) return <BookingFailure onRetry={load} />
  if (!isHeld || status === LOADING || isQuoteLoading)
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
          quote={quote}
          askForQuote={askForQuote}
          scrollTo={(y) => scrollRef.current?.scrollTo({ y, animated: true })}
        />
        <View style={styles.band} />
        <ActivityDetails showAddons={false} />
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
