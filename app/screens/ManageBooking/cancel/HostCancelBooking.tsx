/*
 * Collects a host's reason and a message to the guest, then asks for confirmation in a sheet
 * before the cancellation is requested. The steps have a fixed order: a valid message opens the
 * sheet, the decision there is recorded by decide, and the screen goes back only once the sheet
 * reports that it has closed. Three flags in local state mark how far this has come. The form hook
 * holds the reason and the message, and the decision also ends the editing of that form.
 */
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
import { textsUnder } from 'app/i18n/localized'
import { GoBack } from 'app/navigation/navigationService'
import { useRunWhileFocused } from 'app/navigation/useRunWhileFocused'
import type { ManageBookingParams } from 'app/screens/ManageBooking/manageBookingParams'
import { hostCancelBookingRequest } from 'app/screens/ManageBooking/manageBookingSlice'
import { HostCancelReasons, hasMinLength } from 'app/screens/ManageBooking/reasons'
import { useForm } from 'app/services/forms/useForm'
import { useLinking } from 'app/services/links/useLinking'
import { useIsStillFocused } from 'app/services/state/useIsStillFocused'
import { typography } from 'app/theme/typography'
import { CancelAgreement } from './CancelAgreement'
import { CancelBookingBottomSheet } from './CancelBookingBottomSheet'
import { getCancelReasons } from './cancelReasons'

const ids = testIDs.screens.manageBooking.hostCancelBooking
const MIN_MESSAGE = 5
/**
 * Without the widening to string, the type of reason could be narrowed to this one value, and
 * updateValues would reject the others in the list.
 */
const initialValues = { reason: HostCancelReasons.IncorrectListingType as string, message: '' }
const text = textsUnder('bookings.cancel_booking')

/** Lets a host cancel a confirmed booking. */
export function HostCancelBooking() {
  const dispatch = useDispatch()
  const { bookingId, isInstantBooking } =
    useRoute<RouteProp<ManageBookingParams, 'HostCancelBooking'>>().params
  // Set by the first press with a message that is too short, so the error does not greet a host
  // who has not typed yet. It is not reset: the error disappears while the message is valid and
  // returns if it is shortened again.
  const [isAttempted, setIsAttempted] = useState(false)
  // Deciding and closing are separate moments. The decision closes the form at once, while the
  // navigation waits for the sheet.
  const [isDecided, setIsDecided] = useState(false)
  const [isSheetClosed, setIsSheetClosed] = useState(false)
  const { values, updateValues } = useForm(`hostCancellation/${bookingId}`, initialValues, {
    isOpen: !isDecided,
    // Unsaved values are discarded only if the host decides to keep the booking.
    isKeptUnsaved: !isDecided,
  })
  // Derived anew on each render, so it follows the typing. A message of four characters, such as
  // Sick, falls short of the five required.
  const isValid = hasMinLength(values.message, MIN_MESSAGE)
  const { openHostCancelsSupport } = useLinking()
  const linkID = resolveTestID(ids.linkButton)
  // A function and not a value, so that focus is read at the moment of the call.
  const isStillFocused = useIsStillFocused()

  // Another screen may have opened while the sheet closed, even since the last render.
  useRunWhileFocused(() => {
    // The effect also runs on mount, when the sheet has not been opened, so the flag is needed to
    // keep the screen from leaving immediately.
    if (isSheetClosed && isStillFocused()) GoBack()
  }, [isSheetClosed])

  function decide(isCancelled: boolean) {
    // The spread adds the reason and the message as they are at this moment. Keeping the booking
    // sends no request, but counts as a decision too.
    if (isCancelled) dispatch(hostCancelBookingRequest({ bookingId, ...values }))
    setIsDecided(true)
  }

  function onCancelPress() {
    // The button stays enabled for an invalid message, since pressing it is what brings up the
    // error. The return keeps the sheet from opening.
    if (!isValid) return setIsAttempted(true)
    // The sheet holds the decide of the render in which it was opened, and so the values of that
    // render. The cancellation is therefore sent with the message that was just checked.
    openTooltipSheet(
      <CancelBookingBottomSheet onDecide={decide} onClosed={() => setIsSheetClosed(true)} />,
      { title: text('are_you_sure'), isDestructive: true },
    )
  }

  // The list of reasons depends on whether the booking was instant, so the preselected reason
  // should be one that getCancelReasons offers in both cases. Taps are passed on while the
  // keyboard is open, which lets the button react to the first press after typing.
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
          value={values.reason}
          onChange={(reason) => updateValues({ reason })}
        />
        <TextArea
          title={text('tell_your_guest')}
          value={values.message}
          onChange={(message) => updateValues({ message })}
          hasError={isAttempted && !isValid}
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

/**
 * The horizontal padding belongs to the scroll content and not to its container, so the scroll
 * area itself keeps the full width.
 */
const styles = StyleSheet.create({
  content: { paddingVertical: 24, paddingHorizontal: 16 },
  warning: { ...typography.body2Long, marginBottom: 24, textAlign: 'center' },
  title: { ...typography.body2M, marginBottom: 16 },
  field: { marginTop: 36 },
  button: { marginVertical: 12 },
})
