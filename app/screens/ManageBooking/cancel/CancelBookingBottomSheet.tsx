/*
 * Tells the host that the guest will be refunded, reports the host's answer and closes the sheet.
 * A press on either button goes through `decide`, which passes the answer to `onDecide` first and
 * leaves `onClosed` to the closing of the sheet.
 */
import { useState } from 'react'
import { StyleSheet, Text } from 'react-native'
import { LinkButton } from 'app/components/buttons/LinkButton'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { closeTooltipSheet } from 'app/components/sheets/tooltipSheet'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { textsUnder } from 'app/i18n/localized'
import { typography } from 'app/theme/typography'

const ids = testIDs.screens.manageBooking.hostCancelBooking.bottomSheet
const text = textsUnder('bookings.cancel_booking')

type Props = {
  /**
   * True for the cancel button, false for the link that keeps the booking.
   */
  onDecide: (isCancelled: boolean) => void
  /**
   * Handed to `closeTooltipSheet`, not called here.
   */
  onClosed: () => void
}

/** Asks the host to confirm the cancellation. */
export function CancelBookingBottomSheet({ onDecide, onClosed }: Props) {
  // Once true it stays true, so a new decision needs a newly mounted sheet.
  const [isDecided, setIsDecided] = useState(false)

  function decide(isCancelled: boolean) {
    // Both buttons can still be pressed while the sheet closes.
    if (isDecided) return
    setIsDecided(true)
    onDecide(isCancelled)
    closeTooltipSheet(onClosed)
  }

  return (
    <>
      <Text style={styles.text}>{text('guest_will_be_refunded')}</Text>
      <PrimaryButton onPress={() => decide(true)} testID={resolveTestID(ids.cancelBookingButton)}>
        {text('button')}
      </PrimaryButton>
      <LinkButton
        onPress={() => decide(false)}
        containerStyle={styles.link}
        textStyle={styles.linkText}
        testID={resolveTestID(ids.linkButton)}
      >
        {text('not_want_to_cancel')}
      </LinkButton>
    </>
  )
}

const styles = StyleSheet.create({
  text: { ...typography.body2Long, marginBottom: 32, textAlign: 'center' },
  link: { alignSelf: 'center', marginTop: 24 },
  linkText: { textDecorationLine: 'none' },
})
