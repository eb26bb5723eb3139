import { StyleSheet } from 'react-native'
import { getCurrencySign } from 'app/basics/getCurrencySign'
import { NumberInput } from 'app/components/fields/NumberInput'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { isOfferAmount } from './amounts'
import { useCustomOfferQuote } from './CustomOfferQuoteContext'

/** What the guests have to spend on food and drinks. */
export function PrepaidMenuItemsCosts() {
  const { words, type, prepaidMenuAddOns, currency } = useCustomOfferQuote()
  const minimum = localized('manage_booking.custom_offer.booking.min_spend_amount')
  return prepaidMenuAddOns.map(({ id = '', name = '', customPrice }) => (
    <NumberInput
      key={id}
      title={`${minimum}: ${name}`}
      LeftIcon={getCurrencySign(currency)}
      value={customPrice}
      isAllowed={isOfferAmount}
      onChange={(price) => type({ menuPrices: { ...words.menuPrices, [id]: Number(price) } })}
      containerStyle={styles.field}
      testID={resolveTestID(testIDs.components.spaceRentalCosts.prepaidMenuTotalInput)}
    />
  ))
}

const styles = StyleSheet.create({ field: { marginVertical: 4 } })
