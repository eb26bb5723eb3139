/*
 * Renders the bar with a listing's price, its rating and the button that starts a booking. The
 * price area depends on the estimate and selected dates in the store, on the listing, and on
 * whether total prices are switched on. While an estimate loads, a spinner takes the place of the
 * price, but the button stays usable.
 */
import { StyleSheet, View } from 'react-native'
import { useShouldSeeTotalPrice } from 'app/analytics/useExperimentValues'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { Spinner } from 'app/components/buttons/Spinner'
import { ScreenFooter } from 'app/components/layout/ScreenFooter'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { Rating } from 'app/components/text/Rating'
import { localized } from 'app/i18n/localized'
import type { ListingDetails } from 'app/screens/Listing/listingDetails'
import {
  selectIsPriceEstimateLoading,
  selectPriceEstimate,
} from 'app/screens/Listing/listingSelectors'
import { selectReviewPricingDates } from 'app/screens/NewBooking/newBookingSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { FooterPricing } from './FooterPricing'
import { FooterPricingWithDetails } from './FooterPricingWithDetails'
import { useShowsTotalPrice } from './useShowsTotalPrice'

type Properties = {
  listing: ListingDetails
  scrollToReviews: () => void
  startBooking: () => void
}

/** The price, which stays in view while the guest reads. */
export function ListingPriceFooter({ listing, scrollToReviews, startBooking }: Properties) {
  const shouldSeeTotalPrice = useShouldSeeTotalPrice()
  const estimate = useAppSelector(selectPriceEstimate)
  const isLoading = useAppSelector(selectIsPriceEstimateLoading)
  const datesSelected = useAppSelector(selectReviewPricingDates).length > 0

  const { is_instant_book_active, prices, space_review_count, space_review_stars } = listing
  const showsTotal = useShowsTotalPrice(listing)
  // Both numbers must be positive, so a listing without reviews doesn't show an empty rating.
  const hasRating = space_review_count > 0 && space_review_stars > 0

  const price = () => {
    if (isLoading) return <Spinner />
    // A total needs an estimate, unless total prices are switched on and dates are selected. A
    // full-service venue without an estimate therefore falls back to its plain prices while the
    // switch is off, even with dates selected.
    if ((showsTotal && estimate) || (shouldSeeTotalPrice && datesSelected)) {
      return (
        <FooterPricingWithDetails
          expanded={false}
          isInstantBookActive={is_instant_book_active}
          priceEstimate={estimate}
          datesSelected={datesSelected}
        />
      )
    }
    return <FooterPricing prices={prices} isInstantBookActive={is_instant_book_active} />
  }
  // The rating depends on `showsTotal` and not on which price was rendered, so it stays hidden
  // when such a venue falls back to plain prices.
  return (
    <ScreenFooter style={styles.footer}>
      <View style={styles.price}>
        {price()}
        {hasRating && !showsTotal && (
          <Rating
            rating={space_review_stars}
            reviewsAmount={space_review_count}
            scrollToReviews={scrollToReviews}
          />
        )}
      </View>
      <PrimaryButton
        onPress={startBooking}
        testID={resolveTestID(testIDs.screens.listing.startBookingButton)}
      >
        {localized('screens.listing.button.start_booking')}
      </PrimaryButton>
    </ScreenFooter>
  )
}

/**
 * The price column takes the width that the button leaves free.
 */
const styles = StyleSheet.create({
  footer: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  price: { flex: 1 },
})
