/*
 * Draws one row of the payment history: status, date and method stacked on the left, the formatted
 * amount on the right. It holds no state and takes ready-made texts; the amount alone is formatted
 * here, by currency and language.
 */
import { StyleSheet, Text, View } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localizedCurrencyNative } from 'app/i18n/currency'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'

const ids = testIDs.screens.manageBooking.components.paymentHistory

/**
 * `amount` is negative for a refund. An empty `paymentStatus` or a missing `method` drops its
 * line; the `!!` keeps an empty string from being rendered outside a `Text`, which React Native
 * rejects.
 */
type Props = {
  amount: number
  currency: string
  date: string
  paymentStatus: string
  method?: string
  language?: string | null
  strikeThroughTotal?: boolean
}

export const PaymentHistoryLineItem = ({
  amount,
  currency,
  date,
  paymentStatus,
  method,
  language,
  strikeThroughTotal = false,
}: Props) => (
  <View style={styles.row} testID={resolveTestID(ids.paymentHistoryLineItem)}>
    <View style={styles.texts}>
      {!!paymentStatus && (
        <Text
          style={corvantiaTypography.Regular}
          testID={resolveTestID(ids.paymentHistoryPaymentStatus)}
        >
          {paymentStatus}
        </Text>
      )}
      <Text style={styles.small} testID={resolveTestID(ids.paymentHistoryPaymentDate)}>
        {date}
      </Text>
      {!!method && (
        <Text style={styles.small} testID={resolveTestID(ids.paymentHistoryPaymentMethod)}>
          {method}
        </Text>
      )}
    </View>
    <Text
      style={[corvantiaTypography.Regular, strikeThroughTotal && styles.struckThrough]}
      testID={resolveTestID(ids.paymentHistoryPaymentAmount)}
    >
      {localizedCurrencyNative(amount, currency, language)}
    </Text>
  </View>
)

/**
 * Must stay above `styles`, which reads it as the module loads. The component above may use it
 * because it reads it later, when it renders.
 */
const { corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 16, width: '100%' },
  texts: { flex: 1, gap: 4 },
  small: { ...corvantiaTypography.Small, color: colorTokens.gray600 },
  struckThrough: { textDecorationLine: 'line-through' },
})
