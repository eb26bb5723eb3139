/*
 * Renders one amount field for each prepaid menu item and writes the entries to the shared form
 * under the item's id. Without items it renders nothing.
 */
import { getCurrencySign } from 'app/basics/getCurrencySign'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { useCustomOfferQuote } from './CustomOfferQuoteContext'
import { OfferAmount } from './OfferAmount'

/** The fields for the minimum spend on food and drinks. */
export function PrepaidMenuItemsCosts() {
  const { values, updateValues, prepaidMenuAddOns, currency } = useCustomOfferQuote()
  const minimum = localized('manage_booking.custom_offer.booking.min_spend_amount')
  // The spread keeps the other entries: if b is changed to 9, { a: 5, b: 7 } becomes { a: 5, b: 9
  // }.
  return prepaidMenuAddOns.map(({ id = '', name = '', customPrice }) => (
    <OfferAmount
      key={id}
      title={`${minimum}: ${name}`}
      LeftIcon={getCurrencySign(currency)}
      value={customPrice}
      onChange={(price) => updateValues({ menuPrices: { ...values.menuPrices, [id]: price } })}
      testID={resolveTestID(testIDs.components.spaceRentalCosts.prepaidMenuTotalInput)}
    />
  ))
}
