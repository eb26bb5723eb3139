/*
 * Shows the price lines of a quote, or a retry prompt if fetching it has failed. The component
 * reads the quote's state from the store by listing id, has `useQuoteLineItems` turn it into
 * lines, and dispatches a new request on retry. The bottom sheet variant wraps the same component
 * without its heading.
 */
import { StyleSheet, Text, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { LoadFailure } from 'app/components/text/LoadFailure'
import { PriceSummary } from 'app/components/text/PriceSummary'
import { localized } from 'app/i18n/localized'
import { SplitPaymentVariant } from 'app/records/bookingInProgress/payment/splitPaymentVariant'
import {
  selectBookingInformation,
  selectCheckoutCreditsState,
  selectIsBeforeTaxes,
  selectReviewPricingError,
  selectReviewPricingLoading,
  selectSplitPaymentVariant,
} from 'app/records/bookingInProgress/quoteSelectors'
import { getBookingPricingNew } from 'app/records/bookingInProgress/reviewPricingSlice'
import { SplitPaymentSchedule } from 'app/screens/NewBooking/payment/SplitPaymentSchedule'
import { useQuoteLineItems } from 'app/screens/NewBooking/useQuoteLineItems'
import { useAppSelector } from 'app/session/useAppSelector'
import { typography } from 'app/theme/typography'

type Props = { listingId: string; hideTitle?: boolean; disableSalesTax?: boolean }

/** Every line of the price of the booking in progress. */
export function PriceDetails({ listingId, hideTitle = false, disableSalesTax = false }: Props) {
  const dispatch = useDispatch()
  const variant = useAppSelector((state) => selectSplitPaymentVariant(state, listingId))
  // The error is a string, and an empty one means that there is no failure.
  const hasFailed = useAppSelector((state) => selectReviewPricingError(state, listingId)) !== ''
  const isLoading = useAppSelector((state) => selectReviewPricingLoading(state, listingId))
  const contract = useAppSelector((state) => selectBookingInformation(state, listingId))
  const isBeforeTaxes = useAppSelector((state) => selectIsBeforeTaxes(state, listingId))
  // The selector hook inside the argument is fine because it runs on every render. Whether taxes
  // are left out follows the store's `isBeforeTaxes`; the `disableSalesTax` prop only shapes the
  // request that a retry sends.
  const { lineItems, totalLineItem } = useQuoteLineItems(listingId, {
    contract,
    processedCredits: useAppSelector((state) => selectCheckoutCreditsState(state, listingId))
      .processedCredits,
    splitPaymentVariant: variant,
    disableSalesTax: isBeforeTaxes,
  })
  // A failure replaces the lines, so no old price stands next to the error. The retry isn't marked
  // as a refetch, so `getBookingPricingWorker` reports whatever error it meets. The payment
  // schedule needs a price with taxes, besides the choice to pay in parts.
  return (
    <View>
      {!hideTitle && (
        <Text role="heading" aria-level={2} style={typography.headline2M}>
          {localized('components.price_details_bottom_sheet.title')}
        </Text>
      )}
      {hasFailed ? (
        <LoadFailure
          onRetry={() => void dispatch(getBookingPricingNew({ listingId, disableSalesTax }))}
          isRetrying={isLoading}
        />
      ) : (
        <>
          <PriceSummary lineItems={lineItems} total={totalLineItem} containerStyle={styles.lines} />
          {variant === SplitPaymentVariant.PayPart && !isBeforeTaxes && (
            <SplitPaymentSchedule listingId={listingId} />
          )}
        </>
      )}
    </View>
  )
}

export const PriceDetailsBottomSheet = ({
  listingId,
  disableSalesTax = false,
}: Omit<Props, 'hideTitle'>) => (
  <View style={styles.sheet}>
    <PriceDetails listingId={listingId} hideTitle disableSalesTax={disableSalesTax} />
  </View>
)

const styles = StyleSheet.create({
  lines: { paddingHorizontal: 0 },
  sheet: { marginTop: 6 },
})
