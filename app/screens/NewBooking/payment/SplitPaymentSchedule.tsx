/*
 * Shows the two parts of a split payment as rows, each with a title, a date and an amount. One
 * hook call supplies the dates and sums as text that is ready to display, so nothing is calculated
 * or formatted here. SplitPaymentSchedule pairs each date with its sum, and Part lays out one such
 * pair.
 */
import { StyleSheet, Text, View } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import type { TextKey } from 'app/i18n/textKeys'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'
import { useSplitPaymentCheckout } from './useSplitPaymentCheckout'

const ids = testIDs.components.partialPayment

/** What is paid today, and what later. */
export function SplitPaymentSchedule({ listingId }: { listingId: string }) {
  const split = useSplitPaymentCheckout(listingId)
  return (
    <View style={styles.schedule}>
      <Part
        title="manage_booking.booking_details.first_payment"
        date={split.formattedToday}
        amount={split.formattedFirstSumWithFee}
        testID={ids.firstPaymentContainer}
      />
      <Part
        title="manage_booking.booking_details.second_payment"
        date={split.formattedSplitPaymentChargeDate}
        amount={split.formattedSecondSum}
        testID={ids.secondPaymentContainer}
      />
    </View>
  )
}

type PartProps = { title: TextKey; date: string; amount: string; testID: string }

/**
 * Both rows use the same test IDs for the date and the amount, so a test has to look inside the
 * row's container, whose ID comes in as a prop, to tell them apart.
 */
const Part = ({ title, date, amount, testID }: PartProps) => (
  <View style={styles.part} testID={resolveTestID(testID)}>
    <View>
      <Text style={typography.body2M}>{localized(title)}</Text>
      <Text style={styles.date} testID={resolveTestID(ids.dateLabel)}>
        {date}
      </Text>
    </View>
    <Text style={typography.body2M} testID={resolveTestID(ids.totalPriceLabel)}>
      {amount}
    </Text>
  </View>
)

const styles = StyleSheet.create({
  schedule: { gap: 12, marginTop: 12 },
  part: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  date: { ...typography.body1, color: colorTokens.gray600 },
})
