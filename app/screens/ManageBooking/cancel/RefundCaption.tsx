import { StyleSheet, Text } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { textsUnder } from 'app/i18n/localized'
import { Navigate } from 'app/navigation/navigationService'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'

const ids = testIDs.components.refundPriceDetails
const text = textsUnder('bookings.cancel_booking.refund_caption')

type Props = {
  bookingId: string
  /** Refunded to the original payment method. `credits` is refunded as credits. */
  amount: number
  amountLabel: string
  credits: number
  creditsLabel: string
}

/** Says where the refund goes, if there is any. */
export function RefundCaption({ bookingId, amount, amountLabel, credits, creditsLabel }: Props) {
  const receiptLink = (
    <Text
      role="link"
      onPress={() => Navigate('BookingDetails', { bookingId })}
      style={styles.link}
      testID={resolveTestID(ids.viewReceiptButton)}
    >
      {text('view_receipt')}
    </Text>
  )
  const hasCredits = credits > 0
  const isOnlyCredits = hasCredits && amount <= 0
  return (
    <>
      {!isOnlyCredits && (
        <Text style={styles.text}>
          {hasCredits ? (
            <>
              <Text style={styles.amount} testID={resolveTestID(ids.refundCaptionAmountLabel)}>
                {`${amountLabel} `}
              </Text>
              {text('original_payment')}
            </>
          ) : (
            amount > 0 && (
              <Text testID={resolveTestID(ids.refundCaptionStaticAmountLabel)}>
                {`${text('amount_original_payment')} `}
              </Text>
            )
          )}
          {receiptLink}
        </Text>
      )}
      {hasCredits && (
        <Text style={styles.text}>
          <Text
            style={styles.amount}
            testID={resolveTestID(testIDs.components.credits.creditsAmountLabel)}
          >
            {`${creditsLabel} `}
          </Text>
          {`${text('will_be_returned_to_credits')} `}
          {isOnlyCredits && receiptLink}
        </Text>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  text: { ...typography.body1Long, marginTop: 12, color: colorTokens.gray600 },
  amount: { ...typography.body1M, color: colorTokens.gray900 },
  link: { color: colorTokens.gray900, textDecorationLine: 'underline' },
})
