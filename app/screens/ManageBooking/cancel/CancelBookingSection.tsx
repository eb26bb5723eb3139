/*
 * Collects a guest's reason and message, shows the refund and sends the cancellation request. The
 * texts live with the parent, which gets changes through `updateValues`, while the error flag and
 * two layout positions are kept here. Pressing the cancel button either dispatches the request or
 * turns the error messages on and scrolls up to the fields. The refund type and the refund
 * contract are read through `useManagedBooking`, so choosing credit takes effect by way of the
 * store.
 */
import { useRef, useState } from 'react'
import { Keyboard, StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { COUNTRY_US } from 'app/basics/constants'
import { LinkButton } from 'app/components/buttons/LinkButton'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { TextArea } from 'app/components/fields/TextArea'
import { Divider } from 'app/components/layout/Divider'
import { RadioButtonList } from 'app/components/selection/RadioButtonList'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { LoadFailure } from 'app/components/text/LoadFailure'
import { getRequiredFieldLabel } from 'app/i18n/labels'
import { localized, textsUnder } from 'app/i18n/localized'
import { GoBack } from 'app/navigation/navigationService'
import type { BookingBundle } from 'app/records/bookings/bookingBundle'
import {
  guestCancelBookingRequest,
  setGuestCancelBookingType,
} from 'app/screens/ManageBooking/manageBookingSlice'
import { GuestCancelReasons, hasMinLength } from 'app/screens/ManageBooking/reasons'
import { RefundTypes } from 'app/screens/ManageBooking/refunds'
import { useManagedBooking } from 'app/screens/ManageBooking/useManagedBooking'
import { colorTokens } from 'app/theme/colorTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { typography } from 'app/theme/typography'
import { BookingSummary } from './BookingSummary'
import { CancelAgreement } from './CancelAgreement'
import { getGuestCancelBookingReasons } from './cancelReasons'
import { CreditBonusBox } from './CreditBonusBox'
import type { useCancellationQuote } from './useCancellationQuote'

const ids = testIDs.screens.manageBooking.guestCancelBooking
/**
 * Applies to the message and to the guest's own reason alike.
 */
const MIN_TEXT = 6
const text = textsUnder('bookings.cancel_booking')

export type GuestReasons = {
  reason: string
  /** The guest's own text, for the reason "Other". */
  ownReason: string
  /** For the host. */
  message: string
}

type Props = {
  bookingId: string
  booking: BookingBundle
  quote: ReturnType<typeof useCancellationQuote>
  /**
   * Runs when the guest retries after a failed load.
   */
  refetchQuote: () => void
  values: GuestReasons
  /**
   * Takes just the changed fields; the parent has to keep the others.
   */
  updateValues: (values: Partial<GuestReasons>) => void
  /**
   * Expects a position within the scrolled content, with 0 as the top.
   */
  scrollTo: (y: number) => void
}

/** The guest's reason for cancelling, the refund, and the button that cancels. */
export function CancelBookingSection({
  bookingId,
  booking,
  values,
  updateValues,
  ...props
}: Props) {
  const { quote, refetchQuote, scrollTo } = props
  const dispatch = useDispatch()
  const { reason, ownReason, message } = values
  // Without `refundMasterContract`, a retry takes the place of the summary and the cancel button.
  const {
    guestCancelBookingType: refundType,
    incentiveCreditEligible: isEligible,
    refundMasterContract,
  } = useManagedBooking(bookingId)
  // Details may be absent. The host's name is then empty, and the credit offer stays hidden
  // because the country can't match.
  const { host, listing } = booking.details ?? {}
  const hostName = host?.name?.first ?? ''
  // False until the first failed attempt, so the guest sees no errors while filling in the fields.
  // Afterwards the messages follow the validity of the fields as they change.
  const [showsErrors, setShowsErrors] = useState(false)
  // Refs and not state, because the positions are only read on a press and needn't cause a render.
  // `fieldsTop` is measured within the box: with the box at 200 and the fields at 340, the scroll
  // goes to 540.
  const boxTop = useRef(0)
  const fieldsTop = useRef(0)

  const isOther = reason === GuestCancelReasons.Other
  const isForCredit = refundType === RefundTypes.CreditRefund

  const isMessageValid = hasMinLength(message, MIN_TEXT)
  // The guest's own text is checked only for the reason "Other", so text left from an earlier
  // choice can't block another reason.
  const isReasonValid = !isOther || hasMinLength(ownReason, MIN_TEXT)

  function onCancelPress() {
    if (isMessageValid && isReasonValid) {
      // The loader replaces the fields, and Android leaves the keyboard of a removed field open.
      Keyboard.dismiss()
      // The request carries one reason: the guest's own words for "Other", else the selected
      // value.
      const given = isOther ? ownReason : reason
      dispatch(guestCancelBookingRequest({ bookingId, message, reason: given }))
    } else {
      setShowsErrors(true)
      // The fields are far above the button.
      scrollTo(boxTop.current + fieldsTop.current)
    }
  }

  // Only switches the refund type and returns to the top; nothing is cancelled until the guest
  // presses the cancel button. Once the type is credit, the offer disappears and the agreement
  // below uses its credit wording.
  function onCancelForCreditPress() {
    dispatch(setGuestCancelBookingType({ bookingId, type: RefundTypes.CreditRefund }))
    scrollTo(0)
  }

  // The text fields have a view of their own inside the box so that their top can be measured. The
  // credit offer needs three things: the refund isn't for credit yet, the booking is eligible and
  // the listing is in the US.
  return (
    <>
      <View
        onLayout={({ nativeEvent }) => void (boxTop.current = nativeEvent.layout.y)}
        style={styles.box}
      >
        <RadioButtonList
          title={getRequiredFieldLabel(text('tell_corvantia'))}
          titleStyle={styles.title}
          items={getGuestCancelBookingReasons()}
          value={reason}
          onChange={(value) => updateValues({ reason: value })}
        />
        <View onLayout={({ nativeEvent }) => void (fieldsTop.current = nativeEvent.layout.y)}>
          {isOther && (
            <TextArea
              value={ownReason}
              onChange={(value) => updateValues({ ownReason: value })}
              aria-label={localized('bookings.withdraw_booking.variants.other')}
              hasError={showsErrors && !isReasonValid}
              errorMessage={text('guest_input_error')}
              containerStyle={styles.field}
            />
          )}
          <TextArea
            title={getRequiredFieldLabel(`${text('write_message')} ${hostName}`.trim())}
            value={message}
            onChange={(value) => updateValues({ message: value })}
            placeholder={text('need_to_cancel')}
            hasError={showsErrors && !isMessageValid}
            errorMessage={text('guest_input_error')}
            containerStyle={styles.field}
          />
        </View>
      </View>
      {refundMasterContract ? (
        <>
          <BookingSummary bookingId={bookingId} quote={quote} />
          {!isForCredit && isEligible && listing?.country === COUNTRY_US && (
            <CreditBonusBox onPress={onCancelForCreditPress} />
          )}
          <PrimaryButton
            onPress={onCancelPress}
            containerStyle={styles.button}
            testID={resolveTestID(ids.cancelBookingButton)}
          >
            {text('button')}
          </PrimaryButton>
        </>
      ) : (
        // The guest can't cancel without having seen the refund.
        <LoadFailure onRetry={refetchQuote} />
      )}
      <LinkButton
        onPress={GoBack}
        containerStyle={styles.back}
        textStyle={styles.backText}
        testID={resolveTestID(ids.linkButton)}
      >
        {text('back')}
      </LinkButton>
      <Divider />
      <CancelAgreement isForCredit={isForCredit} linkID={resolveTestID(ids.linkButton)} />
    </>
  )
}

const styles = StyleSheet.create({
  box: {
    marginVertical: 24,
    padding: 16,
    borderWidth: 1,
    borderColor: colorTokens.gray300,
    borderRadius: radiusTokens.rounded4,
  },
  title: { ...typography.body2M, marginBottom: 16, color: colorTokens.gray900 },
  field: { marginTop: 24 },
  button: { marginTop: 24 },
  back: { alignSelf: 'center', marginVertical: 24 },
  backText: { textDecorationLine: 'none' },
})
