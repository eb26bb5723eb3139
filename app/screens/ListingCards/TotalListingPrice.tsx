/*
 * Shows a booking's total with a note that it is before taxes, as the content of a PriceLink.
 * Props that the component doesn't use by name pass unchanged into the link's modal params.
 */
import { StyleSheet, Text, View } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localizedCurrencyNative } from 'app/i18n/currency'
import { localized } from 'app/i18n/localized'
import { useUserLocale } from 'app/i18n/useUserLocale'
import { Icon } from 'app/icons/Icon'
import { legacyTheme } from 'app/theme/legacyTheme'
import type { PriceModalParams } from './cardPrice'
import { PriceLink } from './PriceLink'

/**
 * `showTotal` is left out because the component sets it itself. `total` is optional in the modal
 * params but required here, since the label is calculated from it.
 */
type Props = Omit<PriceModalParams, 'showTotal'> & {
  total: number
  isInstantBookActive?: boolean
  showQuestionIcon?: boolean
}

/** The price of the whole booking, rounded up. The breakdown gets the exact amount. */
export function TotalListingPrice({
  isInstantBookActive,
  showQuestionIcon = false,
  isFlatRate = false,
  ...price
}: Props) {
  const locale = useUserLocale()
  // Rounds like formatRoundedUp: 120.2 is shown as 121.
  const amount = localizedCurrencyNative(Math.ceil(price.total), price.currency, locale, true)
  const testID = resolveTestID(testIDs.components.listingPrice.listingPriceAmountLabel)
  // `isFlatRate` is passed even when false, as in totalModalParams: the sheet looks at whether the
  // key exists, and only hourly prices omit it.
  return (
    <PriceLink
      isInstantBookActive={isInstantBookActive}
      modalParams={{ ...price, isFlatRate, showTotal: true }}
    >
      <View style={styles.row}>
        <Text style={styles.price} testID={testID}>
          {`${amount} ${localized('list_item.total.title')}`}
          <Text style={legacyTheme.corvantiaTypography.Regular} testID={testID}>
            {` ${localized('list_item.total.before_taxes')}`}
          </Text>
        </Text>
        {showQuestionIcon && <Icon name="Question16" />}
      </View>
    </PriceLink>
  )
}

/**
 * `flexShrink` lets a long price wrap instead of pushing the icon out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  price: {
    ...legacyTheme.corvantiaTypography.Medium,
    flexShrink: 1,
    textDecorationLine: 'underline',
  },
})
