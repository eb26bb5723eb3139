/*
 * Lists what the space costs now and, below that, the fields for the offered amounts. Both come
 * from the shared offer context, and each edit goes back through updateValues, which leads to a
 * new quote. The kind of listing decides which fields appear, while OfferAmount marks the empty
 * ones and limits the range.
 */
import { StyleSheet, Text, View } from 'react-native'
import { getCurrencySign } from 'app/basics/getCurrencySign'
import { RATE_DECIMALS } from 'app/components/fields/NumberInput'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized, textsUnder } from 'app/i18n/localized'
import { MoneyIcon } from 'app/icons/namedIcons'
import { SpaceRentalItem } from 'app/records/prices/receipt/SpaceRentalItem'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { useCustomOfferQuote } from './CustomOfferQuoteContext'
import { OfferAmount } from './OfferAmount'
import { PrepaidMenuItemsCosts } from './PrepaidMenuItemsCosts'

const { screens, components } = testIDs
const text = textsUnder('manage_booking.custom_offer.booking')

/** The current price of the space, and the fields for the new one. */
export function SpaceRentalCosts() {
  // The cleaning field and the isFSV fields never appear together, because cleaningIsActive is
  // false whenever isFSV is true. A listing with neither shows just the subtotal. A field added
  // here also belongs in shownAmounts of the context, or Continue stays enabled while it is empty.
  const { values, updateValues, spaceRentalLineItems, cleaningIsActive, isFSV, currency } =
    useCustomOfferQuote()
  // A current line gets a tooltip only if it has an onPress, and a discounted one is struck
  // through. The label serves as the key, so labels must differ within the list. The gratuity is a
  // percentage, which is why it has its own sign, its own number of decimals and an error text
  // that replaces the default of OfferAmount.
  return (
    <View style={styles.row}>
      <View style={styles.icon}>
        <MoneyIcon color={colorTokens.gray900} />
      </View>
      <View style={styles.content}>
        <Text role="heading" aria-level={2} style={legacyTheme.corvantiaHeadlines.H6}>
          {`${text('space_rental_label')}*`}
        </Text>
        <Text style={styles.label}>{text('current_label')}</Text>
        {spaceRentalLineItems.map(({ label, price, onPress, discount, testID }) => (
          <SpaceRentalItem
            key={label}
            label={label}
            price={price}
            toolTip={!!onPress}
            onPress={onPress}
            priceStyle={discount && styles.struck}
            itemContainerTestId={resolveTestID(testID)}
          />
        ))}
        <Text style={styles.label}>{text('new_label')}</Text>
        <OfferAmount
          value={values.customSubtotal}
          title={localized('manage_booking.booking_details.subtotal')}
          LeftIcon={getCurrencySign(currency)}
          onChange={(customSubtotal) => updateValues({ customSubtotal })}
          testID={resolveTestID(components.spaceRentalCosts.spaceRentalSubtotalInput)}
        />
        {cleaningIsActive && (
          <OfferAmount
            value={values.customCleaningTotal}
            title={localized('screens.edit_listing.pricing.cleaning_fee.title')}
            LeftIcon={getCurrencySign(currency)}
            onChange={(customCleaningTotal) => updateValues({ customCleaningTotal })}
            testID={resolveTestID(screens.bookingDetails.numberOfPeopleInput)}
          />
        )}
        {isFSV && (
          <>
            <PrepaidMenuItemsCosts />
            <OfferAmount
              value={values.customGratuityPercent}
              errorMessage={localized('screens.edit_listing.pricing.discounts.input_error')}
              title={text('gratuity')}
              LeftIcon="%"
              decimals={RATE_DECIMALS}
              onChange={(customGratuityPercent) => updateValues({ customGratuityPercent })}
              testID={resolveTestID(components.spaceRentalCosts.gratuityPercentageInput)}
            />
          </>
        )}
      </View>
    </View>
  )
}

/**
 * The flex values of 1 and 9 give the icon a tenth of the row and the content the rest.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  icon: { flex: 1 },
  content: { flex: 9, gap: 4 },
  label: { ...legacyTheme.corvantiaTypography.Medium, marginVertical: 4 },
  struck: { textDecorationLine: 'line-through' },
})
