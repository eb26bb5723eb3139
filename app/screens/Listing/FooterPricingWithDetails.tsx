/*
 * Renders the price block of a listing's footer: a total marked as before taxes and, while
 * collapsed, a subtitle and a button that opens the price breakdown in a sheet. Two sources feed
 * it: the quote of the booking in progress, read from the store by listing id, and the estimate
 * that the parent passes in. The component decides which source supplies the hours and the cost of
 * included items, and leaves the wording to getTotalPriceLabel and getTotalSubtitle. Whether dates
 * are selected tips that choice towards the quote.
 */
import { StyleSheet, Text, View } from 'react-native'
import { openGenericSheet } from 'app/components/sheets/genericSheet'
import { localized } from 'app/i18n/localized'
import { useUserLocale } from 'app/i18n/useUserLocale'
import { Icon } from 'app/icons/Icon'
import {
  selectBookingInformation,
  selectBookingTotalPrice,
  selectSpaceRentalBooking,
} from 'app/records/bookingInProgress/quoteSelectors'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import { InstantBookSign } from 'app/screens/ListingCards/InstantBookSign'
import type { PriceEstimate } from 'app/services/listings/convertPriceEstimateDto'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'
import { ListingPriceDetailsSheet } from './pricing/ListingPriceDetailsSheet'
import { getTotalPriceLabel, getTotalSubtitle } from './pricing/totalPriceTexts'

type Props = {
  listing: ListingDetails
  expanded: boolean
  isInstantBookActive: boolean
  priceEstimate: PriceEstimate | null
  datesSelected: boolean
  /**
   * Matters only while collapsed, since the expanded footer shows no details button anyway.
   */
  hidePriceDetailsBtn?: boolean
}

const showDetails = (listing: ListingDetails) =>
  openGenericSheet(<ListingPriceDetailsSheet listing={listing} />, {
    title: localized('components.price_details_bottom_sheet.title'),
    showCloseButton: true,
    roundedTopCorners: true,
    showHandle: false,
  })

/** What a whole booking costs before taxes. */
export function FooterPricingWithDetails({
  listing,
  expanded,
  isInstantBookActive,
  priceEstimate: estimate,
  datesSelected,
  hidePriceDetailsBtn = false,
}: Props) {
  const listingId = listing._id
  const preferredLang = useUserLocale()
  const quoteTotalPrice = useAppSelector((state) => selectBookingTotalPrice(state, listingId))
  // A booking without a quote yields undefined here instead of an error, but the selector itself
  // has to return an object, because master is read from it unchecked.
  const quotedItems = useAppSelector((state) => selectBookingInformation(state, listingId)).master
    ?.calculations?.included_items_guest
  const quotedHours = useAppSelector((state) => selectSpaceRentalBooking(state, listingId))
    ?.rate_details?.calendar_pricing?.total_hours

  // Narrowing on isFlatRate gives access to the flat-rate fields below. It is undefined both
  // without an estimate and with one that is not a flat rate.
  const flatRate = estimate?.isFlatRate ? estimate : undefined
  // With dates selected the quote wins, even while it is still undefined. Without dates the
  // flat-rate amount wins, and a missing or zero amount falls back to the quote.
  const includedItemsCost =
    datesSelected || !flatRate?.flatRateFandbAmount ? quotedItems : flatRate.flatRateFandbAmount
  // Takes the first non-zero value, so 0 hours counts as unknown. With a quote of 3 hours and a
  // flat rate of 5, the result is 3 when dates are selected and 5 when they are not. The quote
  // comes up again near the end, as a last resort when no dates are selected and neither the
  // estimate nor the listing gives a duration.
  const duration =
    (datesSelected && quotedHours) ||
    flatRate?.flatRateNumberHours ||
    listing.full_service?.min_booking_duration_hours ||
    (estimate?.isFlatRate === false && estimate.minDurationHours) ||
    quotedHours ||
    0

  return (
    <View>
      <View style={styles.row}>
        {isInstantBookActive && (
          <InstantBookSign>
            <Icon name={`InstantBookSlimFilled${expanded ? 24 : 20}`} />
          </InstantBookSign>
        )}
        <Text style={expanded ? typography.headline3M : typography.headline1M}>
          <Text>
            {getTotalPriceLabel({
              listing,
              preferredLang,
              datesSelected,
              priceEstimate: estimate,
              quoteTotalPrice,
              expanded,
            })}
          </Text>
          <Text style={styles.muted}>{`  ${localized('list_item.total.before_taxes')}`}</Text>
        </Text>
      </View>
      {!expanded && (
        <Text style={typography.body1Long}>
          {getTotalSubtitle({ listing, preferredLang, duration, includedItemsCost })}
        </Text>
      )}
      {!expanded && !hidePriceDetailsBtn && (
        <Text role="button" onPress={() => showDetails(listing)} style={styles.details}>
          {localized('screens.listing.button.view_price_details')}
        </Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  muted: { ...typography.body1Long, color: colorTokens.gray600 },
  details: { ...typography.body1MLong, textDecorationLine: 'underline' },
})
