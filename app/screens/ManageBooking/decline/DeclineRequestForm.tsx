import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { useEffect, useLayoutEffect, useState } from 'react'
import { useDispatch } from 'react-redux'
import { StyleSheet, Text, View } from 'react-native'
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
import { Navigate } from 'app/navigation/navigationService'
import { useSubjectWhileFocused } from 'app/navigation/useSubjectWhileFocused'
import { useBooking } from 'app/records/bookings/useBooking'
import { BookingFailure } from 'app/screens/ManageBooking/BookingFailure'
import { DeclineReasonKeys } from 'app/screens/ManageBooking/declineReasons'
import type { ManageBookingParams } from 'app/screens/ManageBooking/manageBookingParams'
import { closeDeclineForm } from 'app/screens/ManageBooking/manageBookingSlice'
import { DeclineRequestFormSubject$ } from 'app/screens/ManageBooking/manageBookingSubjects'
import { useTellRefusal } from 'app/screens/ManageBooking/useTellRefusal'
import { useSubject } from 'app/services/state/useSubject'
import { legacyTheme } from 'app/theme/legacyTheme'
import { declineRequest } from './declineRequest'

const MIN_LENGTH = 5
/** The form has closed by then. */
const CALENDAR_DELAY_MS = 300

/** Asks why a request, a change or an offer is declined. */
export function DeclineRequestForm() {
  const navigation = useNavigation()
  const { bookingId, declineOptions, title, subtitle, buttonSubtitle, ...kind } =
    useRoute<RouteProp<ManageBookingParams, 'DeclineRequestForm'>>().params
  const dispatch = useDispatch()
  const { booking, isLoading, hasFailed, load } = useBooking(bookingId)
  const tellRefusal = useTellRefusal(bookingId)
  const [chosen, setChosen] = useState({ key: '', value: '' })
  const [otherText, setOtherText] = useState('')
  const [showTextError, setShowTextError] = useState(false)
  const isOther = chosen.key === DeclineReasonKeys.Other
  const isTextValid = otherText.trim().length >= MIN_LENGTH

  useLayoutEffect(() => {
    if (title) navigation.setOptions({ title: convertToSentenceCase(title) })
  }, [navigation, title])

  useEffect(() => () => void dispatch(closeDeclineForm({ bookingId })), [dispatch, bookingId])

  useSubject(DeclineRequestFormSubject$, (outcome) => {
    if (outcome.isSuccessful || outcome.bookingId !== bookingId) return
    void tellRefusal(localized('common.exceptions.something_went_wrong'))
  })
  useSubjectWhileFocused(DeclineRequestFormSubject$, (outcome) => {
    if (!outcome.isSuccessful || outcome.bookingId !== bookingId) return
    Navigate('ManageBooking', { bookingId })
    if (outcome.calendarUpdated) {
      setTimeout(() => Navigate('CalendarUpdatedModal', { bookingId }), CALENDAR_DELAY_MS)
    }
  })

  function choose(value: string, key: string) {
    setChosen({ key, value })
    setOtherText('')
    setShowTextError(false)
  }

  function decline() {
    if (isOther && !isTextValid) return setShowTextError(true)
    const reason = isOther ? otherText : chosen.value
    dispatch(declineRequest(kind, { bookingId, key: chosen.key, reason }))
  }

  if (!booking && hasFailed) return <BookingFailure onRetry={load} />
  return (
    <ScreenContainer edges={['bottom']}>
      <KeyboardAvoidingScrollView
        keyboardShouldPersistTaps="handled"
        renderFooter={() => (
          <ScreenFooter>
            <PrimaryButton
              onPress={decline}
              disabled={!chosen.value || !booking}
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
          <RadioButtonList items={declineOptions} value={chosen.value} onChange={choose} />
          <TextArea
            value={otherText}
            onChange={setOtherText}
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

const { colors, colorsV2, corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  subtitle: { ...corvantiaTypography.Regular, padding: 16 },
  band: { height: 10, backgroundColor: colors.gray100 },
  form: { padding: 16 },
  field: { marginTop: 16 },
  note: { ...corvantiaTypography.Regular, marginTop: 24, textAlign: 'center' },
  button: { backgroundColor: colorsV2.red800 },
  buttonTitle: { color: colors.white },
})
