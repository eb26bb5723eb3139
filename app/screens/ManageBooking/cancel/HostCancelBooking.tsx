import { useRoute, type RouteProp } from '@react-navigation/native'
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { useDispatch } from 'react-redux'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { TextArea } from 'app/components/fields/TextArea'
import { KeyboardAvoidingScrollView } from 'app/components/layout/KeyboardAvoidingScrollView'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { RadioButtonList } from 'app/components/selection/RadioButtonList'
import { openTooltipSheet } from 'app/components/sheets/tooltipSheet'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { LinkedText } from 'app/components/text/LinkedText'
import { localized } from 'app/i18n/localized'
import { GoBack } from 'app/navigation/navigationService'
import { useRunWhileFocused } from 'app/navigation/useRunWhileFocused'
import type { ManageBookingParams } from 'app/screens/ManageBooking/manageBookingParams'
import {
  changeHostCancelReasonText,
  setHostCancelReason,
} from 'app/screens/ManageBooking/manageBookingSlice'
import { useManagedBooking } from 'app/screens/ManageBooking/useManagedBooking'
import { useLinking } from 'app/services/links/useLinking'
import { typography } from 'app/theme/typography'
import { CancelAgreement } from './CancelAgreement'
import { CancelBookingBottomSheet } from './CancelBookingBottomSheet'
import { getCancelReasons } from './cancelReasons'

const ids = testIDs.screens.manageBooking.hostCancelBooking
const text = (key: string) => localized(`bookings.cancel_booking.${key}`)

/** A host cancels a confirmed booking. */
export function HostCancelBooking() {
  const dispatch = useDispatch()
  const { bookingId, isInstantBooking } =
    useRoute<RouteProp<ManageBookingParams, 'HostCancelBooking'>>().params
  // Whoever tries again finds what was written.
  const { hostCancelReason: reason, hostCancelReasonText: message } = useManagedBooking(bookingId)
  const [isAttempted, setIsAttempted] = useState(false)
  const [isDecided, setIsDecided] = useState(false)
  const { openHostCancelsSupport } = useLinking()
  const linkID = resolveTestID(ids.linkButton)

  // Another screen may have opened while the sheet closed.
  useRunWhileFocused(() => {
    if (isDecided) GoBack()
  }, [isDecided])

  function onCancelPress() {
    if (!message.isValid) return setIsAttempted(true)
    openTooltipSheet(
      <CancelBookingBottomSheet bookingId={bookingId} onDecided={() => setIsDecided(true)} />,
      { title: text('are_you_sure') },
    )
  }

  return (
    <ScreenContainer edges={['bottom']}>
      <KeyboardAvoidingScrollView
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
      >
        <LinkedText
          parts={[
            `${text('title')} `,
            { text: text('learn_more'), open: openHostCancelsSupport, testID: linkID },
          ]}
          style={styles.warning}
          testID={resolveTestID(ids.descriptionLabel)}
        />
        <RadioButtonList
          title={text('tell_corvantia')}
          titleStyle={styles.title}
          items={getCancelReasons(isInstantBooking)}
          value={reason}
          onChange={(value) => dispatch(setHostCancelReason({ bookingId, reason: value }))}
        />
        <TextArea
          title={text('tell_your_guest')}
          value={message.value}
          onChange={(value) => dispatch(changeHostCancelReasonText({ bookingId, text: value }))}
          hasError={isAttempted && !message.isValid}
          errorMessage={text('reason_for_guest_error')}
          containerStyle={styles.field}
        />
        <PrimaryButton
          onPress={onCancelPress}
          containerStyle={styles.button}
          testID={resolveTestID(ids.cancelBookingButton)}
        >
          {text('button')}
        </PrimaryButton>
        <CancelAgreement linkID={linkID} />
      </KeyboardAvoidingScrollView>
    </ScreenContainer>
  )
}

const styles = StyleSheet.create({
  content: { paddingVertical: 24, paddingHorizontal: 16 },
  warning: { ...typography.body2Long, marginBottom: 24, textAlign: 'center' },
  title: { ...typography.body2M, marginBottom: 16 },
  field: { marginTop: 36 },
  button: { marginVertical: 12 },
})
