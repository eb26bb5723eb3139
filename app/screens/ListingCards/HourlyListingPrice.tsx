/*
 * Formats an hourly price for the user's locale and shows it as an underlined text inside a
 * PriceLink. The price props that it displays also become the link's modal parameters, so both
 * start from the same amount and currency.
 */
import { StyleSheet, Text } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localizedCurrencyNative } from 'app/i18n/currency'
import { localized } from 'app/i18n/localized'
import { useUserLocale } from 'app/i18n/useUserLocale'
import { legacyTheme } from 'app/theme/legacyTheme'
import type { PriceModalParams } from './cardPrice'
import { PriceLink } from './PriceLink'

/**
 * Callers can't pass showTotal, since the component sets it to false itself, nor can they mark
 * this price as a flat rate.
 */
type Props = Omit<PriceModalParams, 'showTotal' | 'isFlatRate'> & {
  isInstantBookActive?: boolean
}

export function HourlyListingPrice({ isInstantBookActive, ...price }: Props) {
  const locale = useUserLocale()
  const rate = localizedCurrencyNative(price.hourlyPrice, price.currency, locale, true)
  return (
    <PriceLink
      isInstantBookActive={isInstantBookActive}
      modalParams={{ ...price, showTotal: false }}
    >
      <Text
        style={styles.price}
        testID={resolveTestID(testIDs.components.listingPrice.listingPriceAmountLabel)}
      >
        <Text style={styles.from}>{localized('landing.list_item.from')}</Text>
        {` ${rate}/${localized('landing.list_item.hour_abbreviation')}`}
      </Text>
    </PriceLink>
  )
}

/**
 * The word before the amount has its own style, so that capitalizing it leaves the hour
 * abbreviation alone.
 */
const styles = StyleSheet.create({
  price: { ...legacyTheme.corvantiaTypography.Medium, textDecorationLine: 'underline' },
  from: { textTransform: 'capitalize' },
})
