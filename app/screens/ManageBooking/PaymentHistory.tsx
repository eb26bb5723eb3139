/*
 * Lays out a booking's payments in two titled sections, processed and upcoming, from the lists
 * that `usePaymentHistory` returns. `PaymentHistory` picks the sections and their links, `Section`
 * draws a heading above its entries, and `EntryRows` turns one entry into a row for the payment
 * and one for each kind of refund. The processed section is drawn even when loading has failed;
 * the failure notice with its retry then stands below it.
 */
import type { ReactNode } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { LinkButton } from 'app/components/buttons/LinkButton'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { LoadFailure } from 'app/components/text/LoadFailure'
import { localized } from 'app/i18n/localized'
import { useUserLocale } from 'app/i18n/useUserLocale'
import { Navigate } from 'app/navigation/navigationService'
import { ReplayMask } from 'app/platform/reports/crashReporter'
import { legacyTheme } from 'app/theme/legacyTheme'
import {
  getPaymentStatusText,
  getRefundText,
  isPaymentStruckThrough,
  type PaymentHistoryEntry,
} from './paymentHistoryEntries'
import { PaymentHistoryLineItem } from './PaymentHistoryLineItem'
import { usePaymentHistory } from './usePaymentHistory'

const ids = testIDs.screens.manageBooking.components.paymentHistory

/**
 * Without `showActions` each section gets `false` as its link, which React skips, so the heading
 * holds the title alone.
 */
type Props = { bookingId: string; showActions?: boolean }

/** What has been paid for a booking, and what is yet to be paid. */
export function PaymentHistory({ bookingId, showActions = false }: Props) {
  // The hook decides by `showScheduledSection` whether the upcoming section appears. `load` is
  // handed to the failure notice as its retry.
  const { history, upcomingHistory, showScheduledSection, hasFailed, load } =
    usePaymentHistory(bookingId)
  return (
    <View style={styles.sections}>
      <Section
        title={localized('manage_booking.booking_details.guest_paid.processed')}
        link={
          showActions && (
            <LinkButton
              onPress={() => Navigate('BookingDetails', { bookingId })}
              containerStyle={styles.link}
            >
              {localized('manage_booking.manage_payments.receipt_link')}
            </LinkButton>
          )
        }
        entries={history}
        testID={ids.processedPaymentsContainer}
      />
      {hasFailed && <LoadFailure onRetry={load} />}
      {showScheduledSection && (
        <Section
          title={localized('manage_booking.booking_details.guest_paid.upcoming')}
          link={
            showActions && (
              <LinkButton
                onPress={() => Navigate('UpdatePayment', { bookingId })}
                containerStyle={styles.link}
              >
                {localized('manage_booking.manage_payments.manage_link')}
              </LinkButton>
            )
          }
          entries={upcomingHistory}
          testID={ids.upcomingPaymentsContainer}
        />
      )}
    </View>
  )
}

type SectionProps = {
  title: string
  link: ReactNode
  entries: PaymentHistoryEntry[]
  testID: string
}

/**
 * The title and link stay outside `ReplayMask`; the rows with amounts, dates and methods are
 * inside it. Keep new payment details within the mask too. Entry ids serve as React keys, so they
 * must be unique within a list.
 */
const Section = ({ title, link, entries, testID }: SectionProps) => (
  <View testID={resolveTestID(testID)}>
    <View style={styles.heading}>
      <Text role="heading" aria-level={2} style={styles.title}>
        {title}
      </Text>
      {link}
    </View>
    <ReplayMask style={styles.rows}>
      {entries.map((entry) => (
        <EntryRows key={entry.id} entry={entry} />
      ))}
    </ReplayMask>
  </View>
)

/** A payment and its refunds. */
function EntryRows({ entry }: { entry: PaymentHistoryEntry }) {
  const language = useUserLocale()
  // One entry can give up to three rows. With `amount` 100, `amountRefunded` 30 and
  // `creditAmountRefunded` 20, the rows read 100, -30 and -20. Amounts of 0 give no row, so an
  // entry with `amount` 0 can still show its refunds.
  const { amount, amountRefunded, creditAmountRefunded, currency, date, method, status } = entry
  // Shared by all rows of the entry. The refund rows set `method` after spreading this, so their
  // own method wins over the payment's.
  const row = { currency, date, method, language }
  // The order is fixed, cash before credits, which is why the index can serve as the key below.
  const refunds = [
    { refunded: amountRefunded, method },
    // Refunded as credits, whatever the payment method was.
    { refunded: creditAmountRefunded, method: localized('booking.payment.corvantia_credits') },
  ]
  return (
    <>
      {amount > 0 && (
        <PaymentHistoryLineItem
          {...row}
          amount={amount}
          paymentStatus={getPaymentStatusText(status)}
          strikeThroughTotal={isPaymentStruckThrough(status)}
        />
      )}
      {refunds.map(
        ({ refunded, method }, index) =>
          refunded > 0 && (
            <PaymentHistoryLineItem
              key={index}
              {...row}
              method={method}
              amount={-refunded}
              paymentStatus={getRefundText()}
            />
          ),
      )}
    </>
  )
}

const styles = StyleSheet.create({
  sections: { gap: 32 },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  title: { ...legacyTheme.corvantiaHeadlines.H6, flexShrink: 1 },
  link: { maxWidth: '50%' },
  rows: { marginTop: 24, gap: 24 },
})
