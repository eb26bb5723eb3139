/*
 * Collects a reason for declining, keeps it as a draft per booking, and dispatches the action that
 * fits what is pending. The form remembers the booking as it first saw it and sends that version
 * along, while the live booking keeps updating beside it. Comparing the two tells whether the
 * other side has replaced the terms, which decides how an error is explained and where the user
 * goes next. A successful submit sets isSaved, and that alone leads to leaving the form.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { useLayoutEffect, useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { getCalendarAutoBlockingEnabled } from 'app/analytics/remoteConfig'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { TextArea } from 'app/components/fields/TextArea'
import { KeyboardAvoidingScrollView } from 'app/components/layout/KeyboardAvoidingScrollView'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { ScreenFooter } from 'app/components/layout/ScreenFooter'
import { RadioButtonList } from 'app/components/selection/RadioButtonList'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { convertToSentenceCase } from 'app/i18n/labels'
import { localized } from 'app/i18n/localized'
import { GoBack, Navigate } from 'app/navigation/navigationService'
import { useRunWhileFocused } from 'app/navigation/useRunWhileFocused'
import { hasReplaced } from 'app/records/bookings/bookingPredicates'
import { readVersion } from 'app/records/bookings/describeTerms'
import { explainChange } from 'app/records/bookings/explainChange'
import { useBooking } from 'app/records/bookings/useBooking'
import { BookingFailure } from 'app/screens/ManageBooking/BookingFailure'
import { DeclineReasonKeys } from 'app/screens/ManageBooking/declineReasons'
import type { ManageBookingParams } from 'app/screens/ManageBooking/manageBookingParams'
import { hasMinLength } from 'app/screens/ManageBooking/reasons'
import { useShowBookingError } from 'app/screens/ManageBooking/useShowBookingError'
import { useForm } from 'app/services/forms/useForm'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { declineRequest } from './declineRequest'

/**
 * Applies to the user's own text under Other; the ready-made reasons aren't measured.
 */
const MIN_LENGTH = 5
const initialValues = { key: '', ownReason: '' }
/** The notice opens after the form has closed, so that it lies above the booking, not above the form. */
const CALENDAR_DELAY_MS = 300

/** Asks why a request, a change or an offer is declined. */
export function DeclineRequestForm() {
  const navigation = useNavigation()
  // What remains in kind are the flags that tell an offer and a change from a request;
  // declineRequest picks the action by them.
  const { bookingId, declineOptions, title, subtitle, buttonSubtitle, ...kind } =
    useRoute<RouteProp<ManageBookingParams, 'DeclineRequestForm'>>().params
  const dispatch = useDispatch()
  const { booking, isLoading, hasFailed, load } = useBooking(bookingId)
  // What the user has read on the screen below. If the other side replaces it, they have to read it again there.
  const [read, setRead] = useState(booking)
  // Setting state during rendering makes React render again at once. The check for an empty read
  // stops a loop and keeps the first loaded booking, whatever later fetches bring.
  if (!read && booking) setRead(booking)
  // A booking that isn't loaded counts as not replaced.
  const isReplaced = booking !== null && hasReplaced(read)(booking)
  // After a replacement the screen below has to be read again, so the form just steps back to it.
  const leave = () => (isReplaced ? GoBack() : Navigate('ManageBooking', { bookingId }))
  const showError = useShowBookingError(bookingId, leave, isReplaced)
  // The draft is stored under the booking's id, so drafts for different bookings don't mix.
  const { values, updateValues, isSaved } = useForm(`decline/${bookingId}`, initialValues, {
    // The booking may have been refetched before the decision was sent, and rejected.
    onSubmitError: (reason) => showError((booking && explainChange(read, booking)) || reason),
  })
  const { key, ownReason } = values
  // The stored reason may be one for declining the request, which is no option for a later change.
  const value = declineOptions.find((option) => option.key === key)?.value ?? ''
  // Turned on by a press of the button, so no error shows while the user is still typing the first
  // time. The field also tests the text itself, so the error goes once the text is long enough.
  const [showTextError, setShowTextError] = useState(false)
  const isOther = key === DeclineReasonKeys.Other
  const isTextValid = hasMinLength(ownReason, MIN_LENGTH)

  // A layout effect runs before the screen is painted, so the default title doesn't flash up
  // first.
  useLayoutEffect(() => {
    if (title) navigation.setOptions({ title: convertToSentenceCase(title) })
  }, [navigation, title])

  // The server blocks the time of a request that is declined because the space isn't available.
  const isCalendarBlocked =
    key === DeclineReasonKeys.SpaceNotAvailable &&
    !kind.isUpdateRequested &&
    getCalendarAutoBlockingEnabled()
  useRunWhileFocused(() => {
    // The effect also runs before anything has been sent, and must not navigate then.
    if (!isSaved) return
    Navigate('ManageBooking', { bookingId })
    if (isCalendarBlocked) {
      // Nothing clears this timer when the form unmounts, and it needs nothing from the form but
      // the id it has captured, so the notice still opens.
      setTimeout(() => Navigate('CalendarUpdatedModal', { bookingId }), CALENDAR_DELAY_MS)
    }
  }, [isSaved])

  function choose(_value: string, chosen: string) {
    // The key is stored, not the shown value, which is looked up in the options on each render.
    // Clearing the text means that going from Other to another reason and back starts with an
    // empty field.
    updateValues({ key: chosen, ownReason: '' })
    setShowTextError(false)
  }

  function decline() {
    // Nothing can be declined before a booking has loaded, since its version has to go along.
    if (!read) return
    // With a minimum of 5, the text 'busy' stops here and shows the error.
    if (isOther && !isTextValid) return setShowTextError(true)
    const reason = isOther ? ownReason : value
    // The version is that of the remembered booking, not the live one; sending the live one would
    // claim that the user had seen terms which arrived later.
    dispatch(declineRequest(kind, { bookingId, key, reason, seen: readVersion(read) }))
  }

  // A failed refetch doesn't replace the form as long as an earlier booking is there to show.
  if (!booking && hasFailed) return <BookingFailure onRetry={load} />
  return (
    <ScreenContainer edges={['bottom']}>
      <KeyboardAvoidingScrollView
        keyboardShouldPersistTaps="handled"
        renderFooter={() => (
          <ScreenFooter>
            <PrimaryButton
              onPress={decline}
              disabled={!value || !booking}
              loading={isLoading}
              containerStyle={styles.button}
              titleStyle={styles.buttonTitle}
              testID={resolveTestID(
                testIDs.screens.manageBooking.hostDeclineBooking.declineBookingButton,
              )}
            >
              {localized('manage_booking.host_status.requested.decline_booking_btn')}
            </PrimaryButton>
          </ScreenFooter>
        )}
      >
        <Text style={styles.subtitle}>{subtitle}</Text>
        <View style={styles.band} />
        <View style={styles.form}>
          <RadioButtonList items={declineOptions} value={value} onChange={choose} />
          <TextArea
            value={ownReason}
            onChange={(text) => updateValues({ ownReason: text })}
            editable={isOther}
            aria-label={localized('bookings.withdraw_booking.variants.other')}
            hasError={showTextError && !isTextValid}
            errorMessage={localized('bookings.cancel_booking.reason_for_guest_error')}
            containerStyle={styles.field}
          />
          {!!buttonSubtitle && <Text style={styles.note}>{buttonSubtitle}</Text>}
        </View>
      </KeyboardAvoidingScrollView>
    </ScreenContainer>
  )
}

const { corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  subtitle: { ...corvantiaTypography.Regular, padding: 16 },
  band: { height: 10, backgroundColor: colorTokens.gray100 },
  form: { padding: 16 },
  field: { marginTop: 16 },
  note: { ...corvantiaTypography.Regular, marginTop: 24, textAlign: 'center' },
  button: { backgroundColor: colorTokens.red800 },
  buttonTitle: { color: colorTokens.baseWhite },
})
