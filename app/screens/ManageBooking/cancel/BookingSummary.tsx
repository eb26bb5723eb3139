/*
 * Lays out the refund quote of a cancellation from top to bottom: what was paid, the parts that
 * are lost and returned, the total refund, and notes on credits and a payment still to come. It
 * computes no amounts itself; they arrive in `quote` as ready-made labels and lines, and the
 * conditions only decide which sections appear. The two item lists sit in accordions, and the open
 * title of the first links to a sheet with the cancellation policy.
 */
import { StyleSheet, Text, View } from 'react-native'
import { Divider } from 'app/components/layout/Divider'
import { openGenericSheet } from 'app/components/sheets/genericSheet'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { PriceLineItem } from 'app/components/text/PriceLineItem'
import { PriceSummary, type PriceSummaryLine } from 'app/components/text/PriceSummary'
import { lowerCaseInSentence } from 'app/i18n/labels'
import { localized, textsUnder } from 'app/i18n/localized'
import { colorTokens } from 'app/theme/colorTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { typography } from 'app/theme/typography'
import { CancellationPolicyStepperSheet } from './CancellationPolicyStepperSheet'
import { PriceAccordion } from './PriceAccordion'
import { RefundCaption } from './RefundCaption'
import type { useCancellationQuote } from './useCancellationQuote'

const ids = testIDs.components.refundPriceDetails
const text = textsUnder('bookings.cancel_booking')

/**
 * The quote is passed in instead of being requested here, so the summary shows the same result
 * that its parent works with.
 */
type Props = { bookingId: string; quote: ReturnType<typeof useCancellationQuote> }

/** What the guest has paid, and how much of it is refunded. */
export function BookingSummary({ bookingId, quote }: Props) {
  // Ends the sentence that `openTitle` begins, hence the lower case and the full stop. The space
  // before the link belongs to the first part of that title.
  const policyLink = {
    text: `${lowerCaseInSentence(localized('screens.checkout.cancellation_policy.title'))}.`,
    // The sheet gets only the booking's id, not the quote.
    open: () =>
      openGenericSheet(<CancellationPolicyStepperSheet bookingId={bookingId} />, {
        title: localized('screens.checkout.cancellation_policy_bottom_sheet.title'),
        roundedTopCorners: true,
        showCloseButton: true,
      }),
  }
  // Each optional list brings its own divider along, so an empty list leaves no doubled line
  // behind. The total refund is shown even when both lists are empty. `RefundCaption` gets cash
  // and credits separately, each as a value with its label.
  return (
    <View>
      <Text role="heading" aria-level={2} style={styles.heading}>
        {text('payment_details')}
      </Text>
      <PriceSummary lineItems={quote.mainLineItems} containerStyle={styles.lines} />
      <Divider variant="extraSmall" />
      {quote.nonRefundableItems.length > 0 && (
        <>
          <PriceAccordion
            title={text('non_refundable_items')}
            openTitle={[`${text('non_refundable_items_due_to')} `, policyLink]}
            priceLabel={quote.totalNonRefundLabel}
          >
            <Box lines={quote.nonRefundableItems} />
          </PriceAccordion>
          <Divider variant="extraSmall" />
        </>
      )}
      {quote.refundableItems.length > 0 && (
        <>
          <PriceAccordion title={text('refundable_items')} priceLabel={quote.totalRefundLabel}>
            <Box lines={quote.refundableItems} />
          </PriceAccordion>
          <Divider variant="extraSmall" />
        </>
      )}
      <View style={styles.row}>
        <Text style={styles.total}>{text('total_refund')}</Text>
        <Text style={[styles.total, styles.amount]}>{quote.totalRefundLabel}</Text>
      </View>
      {quote.showCreditBonus && (
        <View style={styles.bonus}>
          <PriceLineItem
            label={text('credit_bonus')}
            priceLabel={quote.creditBonusSubtotal}
            toolTip={false}
            labelTestID={resolveTestID(ids.refundCreditBonusLabel)}
            valueTestID={resolveTestID(ids.refundCreditBonusValueLabel)}
          />
        </View>
      )}
      <RefundCaption
        bookingId={bookingId}
        amount={quote.cashRefund}
        amountLabel={quote.cashRefundLabel}
        credits={quote.creditsRefund}
        creditsLabel={quote.creditsRefundLabel}
      />
      {quote.showUpcomingPaymentAmount && (
        <View style={styles.banner} testID={resolveTestID(ids.upcomingPaymentBannerContainer)}>
          <Text style={styles.bannerText} testID={resolveTestID(ids.upcomingPaymentBannerLabel)}>
            {text('upcoming_payment_banner')}
          </Text>
          <Text
            style={styles.cancelled}
            testID={resolveTestID(ids.upcomingPaymentBannerAmountLabel)}
          >
            {quote.upcomingPaymentAmountLabel}
          </Text>
        </View>
      )}
    </View>
  )
}

/**
 * Gives the lines in both accordions the same grey panel.
 */
const Box = ({ lines }: { lines: PriceSummaryLine[] }) => (
  <PriceSummary lineItems={lines} containerStyle={styles.box} />
)

/**
 * In `row`, the automatic left margin pushes the amount to the right edge, also after it has
 * wrapped below the label. In the banner the text may shrink, so a long translation wraps instead
 * of pushing the amount out. The strike-through marks the upcoming payment as cancelled.
 */
const styles = StyleSheet.create({
  heading: { ...typography.headline2M, marginBottom: 16 },
  lines: { padding: 0 },
  box: { backgroundColor: colorTokens.gray100, borderRadius: radiusTokens.rounded4 },
  // The amount has a line of its own where both don't fit.
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16 },
  total: { ...typography.headline2M, color: colorTokens.green900 },
  amount: { marginLeft: 'auto' },
  bonus: { marginTop: 12 },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    marginTop: 16,
    padding: 16,
    borderWidth: 1,
    borderColor: colorTokens.gray300,
    borderRadius: radiusTokens.rounded4,
    backgroundColor: colorTokens.gray100,
  },
  bannerText: { ...typography.body1Long, flexShrink: 1 },
  cancelled: { ...typography.body1M, textDecorationLine: 'line-through' },
})
