import { StyleSheet, Text, View } from 'react-native'
import { useShouldSeeTotalPrice } from 'app/analytics/useExperimentValues'
import { Spinner } from 'app/components/buttons/Spinner'
import { getCurrencyFromListing } from 'app/i18n/currency'
import type { ListingPrice } from 'app/records/listings/listingDetails'
import {
  selectActiveListing,
  selectIsPriceEstimateLoading,
  selectPriceEstimate,
} from 'app/records/listings/listingSelectors'
import { FooterPricing } from 'app/screens/Listing/FooterPricing'
import { FooterPricingWithDetails } from 'app/screens/Listing/FooterPricingWithDetails'
import {
  selectIsQuoted,
  selectReviewPricingError,
  selectReviewPricingLoading,
  selectSpaceRentalBooking,
} from 'app/screens/NewBooking/quoteSelectors'
import { getCurrencySign } from 'app/services/values/getCurrencySign'
import { useAppSelector } from 'app/session/useAppSelector'
import { typography } from 'app/theme/typography'
import { getPriceForm } from './bookingSheetSteps'

type Properties = { expanded: boolean; isInstantBookActive: boolean; prices: ListingPrice[] }

/** The price at the foot of the page: of the chosen days, of the shortest booking, or of an hour. */
export function SheetPrice({ expanded, isInstantBookActive, prices }: Properties) {
  const shouldSeeTotalPrice = useShouldSeeTotalPrice()
  const isFullService = useAppSelector(selectActiveListing).full_service?.active ?? false
  const estimate = useAppSelector(selectPriceEstimate)
  const isEstimating = useAppSelector(selectIsPriceEstimateLoading)
  const isQuoting = useAppSelector(selectReviewPricingLoading)
  const isQuoted = useAppSelector(selectIsQuoted)
  const hasFailed = useAppSelector(selectReviewPricingError) !== ''
  const hasQuote = useAppSelector(selectSpaceRentalBooking) !== null

  const form = getPriceForm({
    isLoading: isEstimating || isQuoting || (isQuoted && !hasQuote),
    isQuoted,
    isFullService,
    shouldSeeTotalPrice,
    hasEstimate: !!estimate,
    hasPrices: prices.length > 0,
  })

  switch (form) {
    case 'loading': {
      const showsTotal = isFullService || shouldSeeTotalPrice
      return (
        <View aria-busy style={styles.loader}>
          <Text style={showsTotal ? typography.headline1M : typography.headline2M}>
            {getCurrencySign(getCurrencyFromListing({ prices }))}
          </Text>
          <Spinner />
        </View>
      )
    }
    case 'total':
      return (
        <FooterPricingWithDetails
          expanded={expanded}
          isInstantBookActive={isInstantBookActive}
          priceEstimate={estimate}
          datesSelected={isQuoted}
        />
      )
    case 'hourly':
      return (
        <FooterPricing
          prices={prices}
          isInstantBookActive={isInstantBookActive}
          isQuoteOutdated={hasFailed}
        />
      )
    case 'none':
      return null
  }
}

const styles = StyleSheet.create({
  loader: { flexDirection: 'row', alignItems: 'center', gap: 4 },
})
