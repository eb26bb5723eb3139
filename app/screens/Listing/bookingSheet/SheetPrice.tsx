/*
 * Chooses and renders the price in the sheet's top row. It reads the estimate and the state of the
 * quote from the store, reduces them to flags, and lets `getPriceVariant` pick a variant that the
 * switch maps to a component. Nothing is fetched here; the row changes when the store does.
 */
import { StyleSheet, Text, View } from 'react-native'
import { useShouldSeeTotalPrice } from 'app/analytics/useExperimentValues'
import { getCurrencySign } from 'app/basics/getCurrencySign'
import { Spinner } from 'app/components/buttons/Spinner'
import { getCurrencyFromListing } from 'app/i18n/currency'
import {
  selectIsQuoteChanging,
  selectIsQuoted,
  selectReviewPricingError,
  selectSpaceRentalBooking,
} from 'app/records/bookingInProgress/quoteSelectors'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import {
  selectIsPriceEstimateLoading,
  selectPriceEstimate,
} from 'app/records/listings/listingSelectors'
import { FooterPricing } from 'app/screens/Listing/FooterPricing'
import { FooterPricingWithDetails } from 'app/screens/Listing/FooterPricingWithDetails'
import { useAppSelector } from 'app/session/useAppSelector'
import { typography } from 'app/theme/typography'
import { getPriceVariant } from './bookingSheetSteps'

type Props = { expanded: boolean; listing: ListingDetails }

/** The price in the bottom sheet: of the selected days, of the shortest booking, or of an hour. */
export function SheetPrice({ expanded, listing }: Props) {
  const shouldSeeTotalPrice = useShouldSeeTotalPrice()
  // A missing price list becomes an empty one, so its length can be read below and leads to no
  // hourly price.
  const {
    _id: listingId,
    prices = [],
    is_instant_book_active: isInstantBookActive = false,
  } = listing
  const isFullService = listing.full_service?.active ?? false
  const estimate = useAppSelector((state) => selectPriceEstimate(state, listingId))
  const isEstimating = useAppSelector((state) => selectIsPriceEstimateLoading(state, listingId))
  const isQuoteChanging = useAppSelector((state) => selectIsQuoteChanging(state, listingId))
  const isQuoted = useAppSelector((state) => selectIsQuoted(state, listingId))
  // An empty string stands for no error. Any other text marks the hourly price as outdated.
  const hasFailed = useAppSelector((state) => selectReviewPricingError(state, listingId)) !== ''
  const hasQuote = useAppSelector((state) => selectSpaceRentalBooking(state, listingId)) !== null

  // Loading wins over every other variant. An estimate being refetched stays visible, because
  // `isEstimating && !estimate` is false once there is one. A quote that is pending with no rental
  // stored yet gives `isQuoted && !hasQuote`, so the spinner shows even if an estimate exists.
  const variant = getPriceVariant({
    // While the same price is refetched, the last one stays.
    isLoading: (isEstimating && !estimate) || isQuoteChanging || (isQuoted && !hasQuote),
    isQuoted,
    isFullService,
    shouldSeeTotalPrice,
    hasEstimate: !!estimate,
    hasPrices: prices.length > 0,
  })

  switch (variant) {
    case 'loading': {
      // The same test as `showsTotal` in `getPriceVariant`, repeated to pick the text style of the
      // currency sign. Change both together.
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
    // The estimate can be missing here: with `shouldSeeTotalPrice`, a quote alone is enough for
    // this variant.
    case 'total':
      return (
        <FooterPricingWithDetails
          listing={listing}
          expanded={expanded}
          isInstantBookActive={isInstantBookActive}
          priceEstimate={estimate}
          datesSelected={isQuoted}
        />
      )
    // Also reached with an estimate or a quote in place, when neither full service nor
    // `shouldSeeTotalPrice` asks for a total.
    case 'hourly':
      return (
        <FooterPricing
          listing={listing}
          isInstantBookActive={isInstantBookActive}
          isQuoteOutdated={hasFailed}
        />
      )
    // No total applies and the listing has no prices, so the row keeps only what the sheet puts
    // beside the price.
    case 'none':
      return null
  }
}

const styles = StyleSheet.create({
  loader: { flexDirection: 'row', alignItems: 'center', gap: 4 },
})
