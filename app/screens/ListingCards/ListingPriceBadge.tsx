/*
 * Draws a price pill at the bottom right of its parent, in one of two forms. With a total price it
 * shows the total followed by a note about taxes; otherwise it shows a "from" text and the hourly
 * price. Both forms share one formatted amount and two small text helpers, and halfSize changes
 * only their text styles.
 */
import { StyleSheet, Text, View } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localizedCurrencyNative } from 'app/i18n/currency'
import { localized } from 'app/i18n/localized'
import { useUserLocale } from 'app/i18n/useUserLocale'
import { InstantBookingIcon } from 'app/icons/namedIcons'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { radiusTokens } from 'app/theme/radiusTokens'
import { InstantBookSign } from './InstantBookSign'

const ids = testIDs.components.listingPrice
const { corvantiaHeadlines, corvantiaTypography } = legacyTheme

type Props = {
  hourlyPrice: number | null
  priceCurrency: string
  /**
   * Null, undefined and 0 all mean that there is no total.
   */
  totalPrice?: number | null
  isInstantBookActive?: boolean
  halfSize?: boolean
}

/** The dark pill with the price over a photo. */
export function ListingPriceBadge({
  hourlyPrice,
  priceCurrency,
  totalPrice = 0,
  isInstantBookActive = false,
  halfSize = false,
}: Props) {
  const locale = useUserLocale()
  // The first non-zero value wins. A total of 320 with an hourly price of 80 gives 320, while a
  // total of 0 gives 80. If both are missing the pill still appears, with an amount of 0.
  const amount = localizedCurrencyNative(
    totalPrice || hourlyPrice || 0,
    priceCurrency,
    locale,
    true,
  )
  // Built on each render but shown only beside a total.
  const total = `${localized('list_item.total.title')} ${localized('list_item.total.before_taxes')}`

  // The test ID says hour label, yet this helper also draws the total's note, so tests find either
  // text under the same ID.
  const small = (text: string) => (
    <Text
      style={halfSize ? styles.tiny : styles.small}
      testID={resolveTestID(ids.listingPriceHourLabel)}
    >
      {text}
    </Text>
  )
  const bold = (text: string) => (
    <Text
      style={halfSize ? styles.tinyBold : styles.bold}
      testID={resolveTestID(ids.listingPriceAmountLabel)}
    >
      {text}
    </Text>
  )

  // Touches pass through the pill to whatever lies under it. The spaces around the small texts are
  // part of the strings, because the row has no gap of its own. The choice between the forms tests
  // totalPrice just as the amount does, so an hourly price never appears as a total.
  return (
    <View
      style={styles.pill}
      pointerEvents="none"
      testID={resolveTestID(ids.listingPriceContainer)}
    >
      {isInstantBookActive && (
        <InstantBookSign style={styles.bolt}>
          <InstantBookingIcon width={16} height={16} color={colorTokens.baseWhite} />
        </InstantBookSign>
      )}
      {!totalPrice && small(`${localized('landing.list_item.from')} `)}
      {totalPrice
        ? bold(amount)
        : bold(`${amount}/${localized('landing.list_item.hour_abbreviation')}`)}
      {!!totalPrice && small(` ${total}`)}
    </View>
  )
}

/**
 * Spread after the theme's typography in each text style, so this colour wins over one set there.
 */
const white = { color: colorTokens.baseWhite }

const styles = StyleSheet.create({
  pill: {
    position: 'absolute',
    right: 10,
    bottom: 10,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: radiusTokens.rounded6,
    backgroundColor: colorTokens.gray900,
  },
  bolt: { marginRight: 5 },
  small: { ...corvantiaTypography.Small, ...white },
  tiny: { ...corvantiaTypography.Tiny, ...white },
  bold: { ...corvantiaHeadlines.H6, ...white },
  tinyBold: { ...corvantiaTypography.TinyBold, ...white },
})
