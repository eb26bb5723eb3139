import { StyleSheet, Text, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { LoadFailure } from 'app/components/text/LoadFailure'
import { PriceSummary } from 'app/components/text/PriceSummary'
import { localized } from 'app/i18n/localized'
import {
  selectBookingInformation,
  selectCheckoutCreditsState,
  selectReviewPricingError,
  selectReviewPricingLoading,
  selectSplitPaymentVariant,
} from 'app/screens/NewBooking/quoteSelectors'
import { getBookingPricingNew } from 'app/screens/NewBooking/reviewPricingSlice'
import { SplitPaymentVariant } from 'app/screens/NewBooking/splitPaymentVariant'
import { SplitPaymentSchedule } from 'app/screens/NewBooking/payment/SplitPaymentSchedule'
import { useAppSelector } from 'app/session/useAppSelector'
import { typography } from 'app/theme/typography'
import { useQuoteLineItems } from 'app/screens/NewBooking/useQuoteLineItems'

type Props = { hideTitle?: boolean; disableSalesTax?: boolean }

/** Every line of the price of the booking in progress. */
export function PriceDetails({ hideTitle = false, disableSalesTax = false }: Props) {
  const dispatch = useDispatch()
  const variant = useAppSelector(selectSplitPaymentVariant)
  const hasFailed = useAppSelector(selectReviewPricingError) !== ''
  const isLoading = useAppSelector(selectReviewPricingLoading)
  const contract = useAppSelector(selectBookingInformation)
  const { lineItems, totalLineItem } = useQuoteLineItems({
    contract,
    processedCredits: useAppSelector(selectCheckoutCreditsState).processedCredits,
    splitPaymentVariant: variant,
    disableSalesTax: contract.isBeforeTaxes,
  })
  return (
    <View>
      {!hideTitle && (
        <Text role="heading" aria-level={2} style={typography.headline2M}>
          {localized('components.price_details_bottom_sheet.title')}
        </Text>
      )}
      {hasFailed ? (
        <LoadFailure
          onRetry={() => void dispatch(getBookingPricingNew({ disableSalesTax }))}
          isRetrying={isLoading}
        />
      ) : (
        <>
          <PriceSummary lineItems={lineItems} total={totalLineItem} containerStyle={styles.lines} />
          {variant === SplitPaymentVariant.PayPart && <SplitPaymentSchedule />}
        </>
      )}
    </View>
  )
}

export const PriceDetailsBottomSheet = ({
  disableSalesTax = false,
}: Pick<Props, 'disableSalesTax'>) => (
  <View style={styles.sheet}>
    <PriceDetails hideTitle disableSalesTax={disableSalesTax} />
  </View>
)

const styles = StyleSheet.create({
  lines: { paddingHorizontal: 0 },
  sheet: { marginTop: 6 },
})
