/*
 * Renders the price in the footer of a listing. A current quote wins, then a price range, then the
 * first single price, and without any of them nothing is shown. Only the hourly forms carry the
 * hour suffix, because a quote is a total. An instant-book sign can stand in front of each form.
 */
import { StyleSheet, Text, View } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localizedCurrencyNative } from 'app/i18n/currency'
import { localized } from 'app/i18n/localized'
import { useUserLocale } from 'app/i18n/useUserLocale'
import { Icon } from 'app/icons/Icon'
import { selectBookingTotalPrice } from 'app/records/bookingInProgress/quoteSelectors'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import { InstantBookSign } from 'app/screens/ListingCards/InstantBookSign'
import { useAppSelector } from 'app/session/useAppSelector'
import { typography } from 'app/theme/typography'

const ids = testIDs.screens.listing

type Props = {
  listing: Pick<ListingDetails, '_id' | 'prices' | 'price_range'>
  isInstantBookActive?: boolean
  /** The last quote is for other days than the selected ones. */
  isQuoteOutdated?: boolean
}

/** The hourly price, or the price of the selected days once it has loaded. */
export function FooterPricing({
  listing: { _id: listingId, prices = [], price_range: range },
  isInstantBookActive = false,
  isQuoteOutdated = false,
}: Props) {
  const locale = useUserLocale()
  // The quote is looked up by listing, so a quote for another listing isn't shown here.
  const lastQuoted = useAppSelector((state) => selectBookingTotalPrice(state, listingId))
  // An outdated quote counts as 0, the same as no quote, so the footer falls back to the hourly
  // price until a new one arrives.
  const quoted = isQuoteOutdated ? 0 : lastQuoted
  // Only the first price is used. An empty list gives the value 0 in USD, and the defaults inside
  // fill in a single missing field.
  const [{ value = 0, currency = 'USD' } = {}] = prices
  // Formats the hourly amounts. The quoted total is formatted without the last argument.
  const whole = (amount = 0) => localizedCurrencyNative(amount, currency, locale, true)
  const { min, max } = range ?? {}
  // Equal ends aren't a range: 50 to 50 shows the single price, while 40 to 60 shows both ends.
  // The comparison with `undefined` lets a minimum of 0 count as a real end.
  const hasRange = min !== undefined && max !== undefined && min !== max
  // A listing without a price is not free.
  if (!quoted && !hasRange && !value) return null

  // With a range of 40 to 60 and no quote, the row shows both amounts and the hour suffix. Once a
  // quote of 320 is there, it shows only that total, without the suffix.
  return (
    <View style={styles.row}>
      {isInstantBookActive && (
        <InstantBookSign style={styles.bolt}>
          <Icon name="InstantBookSlimFilled24" />
        </InstantBookSign>
      )}
      {quoted || !hasRange ? (
        <Text style={typography.headline2M} testID={resolveTestID(ids.bookingPriceLabel)}>
          {quoted ? localizedCurrencyNative(quoted, currency, locale) : whole(value)}
        </Text>
      ) : (
        <Text style={typography.headline2M}>
          <Text testID={resolveTestID(ids.bookingPriceRangeMinLabel)}>{whole(min)}</Text>
          <Text>{' – '}</Text>
          <Text testID={resolveTestID(ids.bookingPriceRangeMaxLabel)}>{whole(max)}</Text>
        </Text>
      )}
      {!quoted && (
        <Text style={typography.body2} testID={resolveTestID(ids.bookingPriceHourAbrLabel)}>
          {`/${localized('screens.listing.instant_booking.hour_abbreviation')}`}
        </Text>
      )}
    </View>
  )
}

/**
 * The margin belongs to the sign, so the price starts at the edge when there is no sign.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  bolt: { marginRight: 6 },
})
