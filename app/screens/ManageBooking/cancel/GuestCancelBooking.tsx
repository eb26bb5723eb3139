/*
 * Shows a guest the refund quote and a cancellation form for one booking, and returns to the
 * booking once the form is saved. The booking, the quote and the form values are held here and
 * handed down to CancelBookingSection, which gets the callbacks to change values, fetch the quote
 * again and scroll. While a quote is loading or the form is being submitted, a loader replaces the
 * content. Leaving the screen clears the stored cancellation choice.
 */
import { useRoute, type RouteProp } from '@react-navigation/native'
import { useRef } from 'react'
import { StyleSheet, Text, View, type ScrollView } from 'react-native'
import { useDispatch } from 'react-redux'
import { BouncyLoader } from 'app/components/buttons/BouncyLoader'
import { KeyboardAvoidingScrollView } from 'app/components/layout/KeyboardAvoidingScrollView'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { Navigate } from 'app/navigation/navigationService'
import { useErrorDialog } from 'app/navigation/useErrorDialog'
import { useRunWhileFocused } from 'app/navigation/useRunWhileFocused'
import { useBooking } from 'app/records/bookings/useBooking'
import { ActivityDetails } from 'app/screens/ManageBooking/ActivityDetails'
import { BookingFailure } from 'app/screens/ManageBooking/BookingFailure'
import type { ManageBookingParams } from 'app/screens/ManageBooking/manageBookingParams'
import {
  clearGuestCancelReason,
  getPaymentHistory,
  guestCancelQuoteRequest,
} from 'app/screens/ManageBooking/manageBookingSlice'
import { GuestCancelReasons } from 'app/screens/ManageBooking/reasons'
import { useLeaveWhenInactive } from 'app/screens/ManageBooking/useLeaveWhenInactive'
import { useManagedBooking } from 'app/screens/ManageBooking/useManagedBooking'
import { useForm } from 'app/services/forms/useForm'
import { useDispatchOnUnmount } from 'app/services/state/useDispatchOnUnmount'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { CancelBookingSection, type GuestReasons } from './CancelBookingSection'
import { useCancellationQuote } from './useCancellationQuote'

/**
 * One reason is selected from the start, so the form has a reason even if the guest touches
 * nothing.
 */
const initialValues: GuestReasons = {
  reason: GuestCancelReasons.AnotherSpace,
  ownReason: '',
  message: '',
}

/** Lets a guest cancel a booking, after showing the refund. */
export function GuestCancelBooking() {
  const dispatch = useDispatch()
  // The ref is null while the loader is shown, because the scroll view is not mounted then;
  // scrollTo below allows for that.
  const scrollRef = useRef<ScrollView>(null)
  const { bookingId } = useRoute<RouteProp<ManageBookingParams, 'GuestCancelBooking'>>().params
  const { booking, hasFailed, load } = useBooking(bookingId)
  const { bookingActionLoading: isQuoteLoading } = useManagedBooking(bookingId)
  // The booking can still be undefined here, as the hook has to run before the early returns.
  const quote = useCancellationQuote(bookingId, booking)

  const refetchQuote = () => void dispatch(guestCancelQuoteRequest({ bookingId }))
  const showErrorDialog = useErrorDialog()
  // The key contains the booking id, so the forms of two bookings do not share an entry. The hook
  // sits above the early returns, which lets the values outlive the loader that unmounts the
  // fields during a submission.
  const { values, updateValues, isSubmitting, isSaved } = useForm(
    `guestCancellation/${bookingId}`,
    initialValues,
    {
      onSubmitError(reason) {
        // The reason is shown without waiting for the dialog to be closed, so the two requests
        // below start at once and the amounts are renewed behind it.
        void showErrorDialog('', reason)
        // The booking may have changed in the meantime, or its second payment may have been made.
        refetchQuote()
        dispatch(getPaymentHistory({ bookingId }))
      },
    },
  )
  useLeaveWhenInactive(bookingId, isSubmitting)
  useRunWhileFocused(() => {
    // The effect also runs when the screen opens, with isSaved still false, so the check is needed
    // to keep the guest here until the form is saved.
    if (isSaved) Navigate('ManageBooking', { bookingId })
  }, [isSaved])
  // CorvantiaCredit may still be mounted below this screen. Clearing the refund type is what makes
  // it undecided again, so that it accepts another choice.
  useDispatchOnUnmount(clearGuestCancelReason({ bookingId }))

  // A failure matters only without a booking; one that is already loaded stays usable. This check
  // must come before the next one, which would otherwise show the loader for the missing booking
  // and offer no retry.
  if (!booking && hasFailed) return <BookingFailure onRetry={load} />
  if (!booking || isSubmitting || isQuoteLoading)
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
          refetchQuote={refetchQuote}
          values={values}
          updateValues={updateValues}
          scrollTo={(y) => scrollRef.current?.scrollTo({ y, animated: true })}
        />
        <View style={styles.band} />
        <ActivityDetails booking={booking} />
      </KeyboardAvoidingScrollView>
    </ScreenContainer>
  )
}

/**
 * The band's negative margin cancels the content's padding of 16 on both sides: on a screen 390
 * wide the content has 358, and the band reaches the full 390. The two numbers must change
 * together.
 */
const styles = StyleSheet.create({
  loader: { backgroundColor: colorTokens.baseWhite },
  content: { padding: 16, paddingBottom: 40 },
  band: {
    height: 10,
    marginVertical: 24,
    marginHorizontal: -16,
    backgroundColor: colorTokens.gray100,
  },
})
