/*
 * Shows what a booking change costs, with the price data read from ReviewPricingContext, so it
 * must be rendered below that provider or useReviewPricing throws. PricingCard shows a placeholder
 * while loading and, afterwards, the prices, a failure message with its retry, or both. Listing
 * and Prices read the context themselves instead of taking props, and useMoney turns the amounts
 * into text in the currency of the listing. Nothing is stored here: a new quote in the context
 * redraws the card.
 */
import { StyleSheet, Text, View } from 'react-native'
import { Divider } from 'app/components/layout/Divider'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { LoadFailure } from 'app/components/text/LoadFailure'
import { localized, textsUnder } from 'app/i18n/localized'
import { useMoney } from 'app/i18n/useMoney'
import { ReplayMask } from 'app/platform/reports/crashReporter'
import { useChangeAnnouncement } from 'app/platform/views/announcement'
import { PricingGhostState } from 'app/records/prices/PricingGhostState'
import { CreditsRefund } from 'app/screens/ManageBooking/CreditsRefund'
import { colorTokens } from 'app/theme/colorTokens'
import { AccordionSmall } from './priceCard/AccordionSmall'
import { ChangeBreakdown } from './priceCard/ChangeBreakdown'
import { pricingCardStyles as styles } from './priceCard/pricingCardStyles'
import { SpaceDetails } from './priceCard/SpaceDetails'
import { useReviewPricing } from './ReviewPricingContext'
import { useUpdateCheckoutDetails } from './useUpdateCheckoutDetails'

/**
 * These are unresolved IDs. Line and Payment resolve the ones they receive, but AccordionSmall
 * sets its testID as given, so its callers must pass it through resolveTestID first.
 */
const ids = testIDs.screens.manageBooking.components.updatePriceCard
/**
 * Keys given to this function are relative to 'manage_booking'. The heading's key lies outside
 * that group and therefore goes through localized.
 */
const text = textsUnder('manage_booking')

/** The price of a change: the old and the new total, and what is due now or refunded. */
export function PricingCard({ hideListing = false }: { hideListing?: boolean }) {
  // isQuoted and error don't exclude each other: a quote that is still held can appear above the
  // failure of a later request. The retry loads the listing as long as that is missing, and
  // otherwise asks for the quote again.
  const { isLoading, isQuoted, newTotal, currency, error, retry } = useReviewPricing()
  const money = useMoney(currency)
  // Only the announcement uses this sentence; the visible total is drawn by Prices.
  const total = `${text('update_booking.price_card.new_price')} ${money(newTotal)}`
  // The total is handed over only when a quote exists, nothing is loading and no error is shown.
  // Otherwise the hook gets undefined, so that an outdated amount isn't passed on as the new
  // price.
  useChangeAnnouncement(isQuoted && !isLoading && !error ? total : undefined)
  return (
    <View>
      {!hideListing && <Listing />}
      <View style={styles.container(hideListing)}>
        {isLoading ? (
          <PricingGhostState />
        ) : (
          <>
            {hideListing && (
              <Text role="heading" aria-level={2} style={styles.priceTitle}>
                {localized('components.space_rental.title.price')}
              </Text>
            )}
            {isQuoted && <Prices />}
            {!!error && <LoadFailure message={error} onRetry={retry} />}
          </>
        )}
      </View>
    </View>
  )
}

/**
 * Being a component of its own, it runs the checkout details hook only when the listing is shown.
 */
function Listing() {
  const { listing, listingAddress } = useUpdateCheckoutDetails()
  // Image and title come from the booking, while the address and the review figures come from the
  // checkout details. The empty object keeps the destructuring from throwing when the booking has
  // no details or no listing.
  const { cover_img_id = '', title = '' } = useReviewPricing().booking.details?.listing ?? {}
  return (
    <>
      <View style={ownStyles.band} />
      <View style={ownStyles.listing}>
        <SpaceDetails
          imageId={cover_img_id}
          title={title}
          location={listingAddress}
          spaceReviewCount={listing.space_review_count}
          spaceReviewStars={listing.space_review_stars}
          noPaddingHorizontal
        />
      </View>
    </>
  )
}

/**
 * Rendered only once a quote is there and loading has ended, so it has no empty state of its own.
 */
function Prices() {
  const pricing = useReviewPricing()
  const money = useMoney(pricing.currency)
  // The totals come from the quote, the cards from the payment history. A scheduled total of 0
  // hides its whole section, whereas the paid section stays even at 0.
  const { paid, scheduled } = pricing.amountHistorySummary
  // The sign of dueNow carries the direction. With -40 the label is that of a refund, the amount
  // is printed as 40 and CreditsRefund receives 40; with 40 the label says due now and
  // CreditsRefund receives -40. Zero counts as due now.
  const isRefund = pricing.dueNow < 0
  return (
    <View style={styles.pricesContainer}>
      <Line
        label={text('update_booking.price_card.original_price')}
        amount={money(pricing.originalTotal)}
        testID={ids.originalPriceLabel}
      />
      <Line
        label={text('update_booking.price_card.new_price')}
        amount={money(pricing.newTotal)}
        testID={ids.newPriceLabel}
      />
      <AccordionSmall
        title={text('update_booking.price_card.price_difference')}
        subtitle={money(pricing.finalDifference)}
        containerStyle={ownStyles.difference}
        testID={resolveTestID(ids.priceDifferenceLabel)}
      >
        <ChangeBreakdown quote={pricing.quote} listing={pricing.listing} addOns={pricing.addOns} />
      </AccordionSmall>
      <Divider style={ownStyles.divider} />
      <AccordionSmall
        title={text('host_status.update_booking_amount_paid')}
        subtitle={money(paid.totalAmountPaid)}
        testID={resolveTestID(ids.amountPaidLabel)}
      >
        <Payment
          date={paid.lastPaymentDate}
          card={paid.lastPaymentCard}
          dateID={ids.lastPaymentDateLabel}
          cardID={ids.lastPaymentCardLabel}
        />
      </AccordionSmall>
      {scheduled.totalAmountScheduled !== 0 && (
        <AccordionSmall
          title={text('booking_details.guest_paid.scheduled')}
          subtitle={money(scheduled.totalAmountScheduled)}
          containerStyle={ownStyles.below}
          testID={resolveTestID(ids.amountScheduledLabel)}
        >
          <Payment
            date={scheduled.lastPaymentScheduledDate}
            card={scheduled.lastPaymentScheduledCard}
            dateID={ids.scheduledPaymentDateLabel}
            cardID={ids.scheduledPaymentCardLabel}
          />
        </AccordionSmall>
      )}
      <View style={[styles.line, ownStyles.below]}>
        <Text style={styles.dueNow}>
          {text(`host_status.update_booking_${isRefund ? 'potential_refund' : 'due_now'}`)}
        </Text>
        <Text style={styles.dueNow} testID={resolveTestID(ids.dueNowLabel)}>
          {money(Math.abs(pricing.dueNow))}
        </Text>
      </View>
      <CreditsRefund
        bookingId={pricing.bookingId}
        currency={pricing.currency}
        refund={-pricing.dueNow}
      />
    </View>
  )
}

/**
 * The test ID sits on the amount, not on the label, so tests read the value through it.
 */
const Line = ({ label, amount, testID }: { label: string; amount: string; testID: string }) => (
  <View style={styles.line}>
    <Text style={styles.lineLabel}>{label}</Text>
    <Text style={styles.lineLabel} testID={resolveTestID(testID)}>
      {amount}
    </Text>
  </View>
)

/**
 * Date and card are printed exactly as received, so formatting must happen before they get here.
 */
type PaymentProps = { date: string; card: string; dateID: string; cardID: string }

/** The date and the card of the last payment, made or scheduled. */
const Payment = ({ date, card, dateID, cardID }: PaymentProps) => (
  <ReplayMask>
    <Text style={styles.lineLabel} testID={resolveTestID(dateID)}>
      {date}
    </Text>
    <Text style={styles.lineLabel} testID={resolveTestID(cardID)}>
      {card}
    </Text>
  </ReplayMask>
)

/**
 * SpaceDetails is drawn without side padding, so the margin of 16 here replaces it. The negative
 * bottom margin pulls the price container up by 32.
 */
const ownStyles = StyleSheet.create({
  band: { height: 10, marginTop: 20, backgroundColor: colorTokens.gray100 },
  listing: { marginTop: 24, marginBottom: -32, marginHorizontal: 16 },
  divider: { marginTop: 20, marginBottom: 16 },
  difference: { marginTop: 4 },
  below: { marginTop: 16 },
})
