/*
 * Builds the sentence of terms from plain texts and two links, which open the services agreement
 * and the cancellation policy.
 */
import { StyleSheet } from 'react-native'
import { LinkedText } from 'app/components/text/LinkedText'
import { textsUnder } from 'app/i18n/localized'
import { useLinking } from 'app/services/links/useLinking'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'

const text = textsUnder('bookings.cancel_booking')

/** The terms that the user accepts by cancelling. */
export function CancelAgreement({
  isForCredit = false,
  linkID,
}: {
  isForCredit?: boolean
  linkID?: string
}) {
  const { openServicesAgreement, openCancellationPolicy } = useLinking()
  // The parts form one sentence, so the spaces and the comma between them are written here and not
  // left to the translations. Both links share one test ID.
  return (
    <LinkedText
      parts={[
        `${text(isForCredit ? 'cancel_booking_corvantia_credit' : 'clicking_cancel_booking')} `,
        { text: text('corvantia_services_agreement'), open: openServicesAgreement, testID: linkID },
        `, ${text('which_includes')} `,
        { text: text('cancellation_policy'), open: openCancellationPolicy, testID: linkID },
      ]}
      style={styles.text}
    />
  )
}

const styles = StyleSheet.create({
  text: { ...typography.body1Long, color: colorTokens.gray600, textAlign: 'center' },
})
