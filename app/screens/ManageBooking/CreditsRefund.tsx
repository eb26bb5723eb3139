/*
 * Renders one line of text with the part of a refund that comes back as credits, worked out from
 * the refund and the booking's payment history. The amount and its caption share one outer `Text`,
 * so they wrap together as a single sentence.
 */
import { StyleSheet, Text } from 'react-native'
import { localized } from 'app/i18n/localized'
import { useMoney } from 'app/i18n/useMoney'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'
import { getCreditsRefund } from './paymentHistoryEntries'
import { useManagedBooking } from './useManagedBooking'

type Props = { bookingId: string; currency: string; refund: number }

/** Says how much of a change's refund returns as credits. Nothing if it all goes back to the card. */
export function CreditsRefund({ bookingId, currency, refund }: Props) {
  const money = useMoney(currency)
  const { paymentHistory } = useManagedBooking(bookingId)
  // Decides whether there is any output: at 0 the component returns `false`, which React renders
  // as nothing.
  const credits = getCreditsRefund(refund, paymentHistory)
  return (
    credits > 0 && (
      <Text style={styles.text}>
        <Text style={styles.amount}>{`${money(credits)} `}</Text>
        {localized('bookings.cancel_booking.refund_caption.will_be_returned_to_credits')}
      </Text>
    )
  )
}

const styles = StyleSheet.create({
  text: { ...typography.body1Long, marginTop: 12, color: colorTokens.gray600 },
  amount: { ...typography.body1M, color: colorTokens.gray900 },
})
