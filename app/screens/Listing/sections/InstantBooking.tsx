/*
 * Renders a price with its suffix, preceded by the instant booking sign when that is active. The
 * price texts come from useListingPrice, which is told whether a total is wanted. The variant sets
 * the scale and decides whether the two explanatory texts follow.
 */
import { StyleSheet, Text, View } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { Icon } from 'app/icons/Icon'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import { InstantBookSign } from 'app/screens/ListingCards/InstantBookSign'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'
import { useListingPrice } from './useListingPrice'

/**
 * The keys double as the variant names that callers may pass, since the prop type is taken from
 * this object.
 */
const InstantBookingVariant = { small: 'small', large: 'large' } as const

type Props = {
  listing: ListingDetails
  /**
   * Governs the sign alone. The explanatory texts depend on the variant, so a caller that wants
   * neither has to pass small as well.
   */
  isInstantBookActive: boolean
  variant?: keyof typeof InstantBookingVariant
  /**
   * Left out, it counts as false.
   */
  showTotal?: boolean
}

/** The price. The large variant also explains instant booking. */
export function InstantBooking({
  listing,
  isInstantBookActive,
  variant = InstantBookingVariant.large,
  showTotal = false,
}: Props) {
  // The two parts arrive separately because the suffix is set in a smaller style within the same
  // line of text.
  const { price, suffix } = useListingPrice(listing, showTotal)
  // Large takes the 24 icon, the bigger headline and centred content; small takes the 20 icon and
  // keeps the default alignment.
  const isLarge = variant === InstantBookingVariant.large
  return (
    <View
      style={isLarge && styles.centred}
      testID={resolveTestID(testIDs.screens.listing.instantBookingContainer)}
    >
      <View style={styles.row}>
        {isInstantBookActive && (
          <InstantBookSign>
            <Icon
              name={`InstantBookSlimFilled${isLarge ? 24 : 20}`}
              testID={resolveTestID(testIDs.assets.instantBookingIcon)}
            />
          </InstantBookSign>
        )}
        <Text style={isLarge ? typography.headline2M : typography.headline1M}>
          <Text>{price}</Text>
          <Text style={typography.body2}>{suffix}</Text>
        </Text>
      </View>
      {isLarge && (
        <>
          <Text style={styles.text}>
            {localized('screens.listing.instant_booking.description')}
          </Text>
          <Text style={styles.text}>
            {localized('screens.listing.instant_booking.description_cancellation')}
          </Text>
        </>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: {
    ...typography.body1Long,
    color: colorTokens.gray600,
    marginTop: 4,
    textAlign: 'center',
  },
})
