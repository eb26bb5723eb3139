import { useEffect, useEffectEvent } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { MoneyIcon } from 'app/icons/namedIcons'
import { getSpaceRentalCostsFromActiveBooking } from 'app/records/bookings/activeBookingTerms'
import type { TypedAmount } from 'app/screens/CustomOffer/customOfferPayload'
import {
  setCustomCleaningTotal,
  setCustomGratuityPercentage,
  setCustomSubtotal,
} from 'app/screens/CustomOffer/customOfferSlice'
import { NumberInput, RATE_DECIMALS } from 'app/components/inputs/NumberInput'
import { SpaceRentalItem } from 'app/records/prices/receipt/SpaceRentalItem'
import { useCustomOffer } from 'app/screens/CustomOffer/useCustomOffer'
import { legacyTheme } from 'app/theme/legacyTheme'
import { isOfferAmount } from './amounts'
import { useCustomOfferQuote } from './CustomOfferQuoteContext'
import { PrepaidMenuItemsCosts } from './PrepaidMenuItemsCosts'

const { screens, components } = testIDs
const text = (key: string) => localized(`manage_booking.custom_offer.booking.${key}`)

/** What the space costs now, and what the host asks instead. */
export function SpaceRentalCosts() {
  const dispatch = useDispatch()
  const { bookingId, booking, spaceRentalLineItems, cleaningIsActive, isFSV } =
    useCustomOfferQuote()
  const amounts = useCustomOffer(bookingId)
  const setSubtotal = (amount: TypedAmount) =>
    void dispatch(setCustomSubtotal({ bookingId, amount }))
  const setCleaning = (amount: TypedAmount) =>
    void dispatch(setCustomCleaningTotal({ bookingId, amount }))
  const setGratuity = (amount: TypedAmount) =>
    void dispatch(setCustomGratuityPercentage({ bookingId, amount }))

  const seed = useEffectEvent(() => {
    const costs = getSpaceRentalCostsFromActiveBooking(booking)
    const { cleaningTotal, spaceRentalSubtotal, gratuityRate } = costs
    if (isOfferAmount(cleaningTotal)) setCleaning(cleaningTotal)
    if (isOfferAmount(spaceRentalSubtotal)) setSubtotal(spaceRentalSubtotal)
    if (isOfferAmount(gratuityRate)) setGratuity(gratuityRate)
  })
  useEffect(() => seed(), [])

  const field = { isAllowed: isOfferAmount, containerStyle: styles.field }
  return (
    <View style={styles.row}>
      <View style={styles.icon}>
        <MoneyIcon color={legacyTheme.colors.gray900} />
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
        <NumberInput
          {...field}
          title={localized('manage_booking.booking_details.subtotal')}
          LeftIcon="$"
          value={amounts.customSubtotal}
          onChange={setSubtotal}
          testID={resolveTestID(components.spaceRentalCosts.spaceRentalSubtotalInput)}
        />
        {cleaningIsActive && (
          <NumberInput
            {...field}
            title={localized('screens.edit_listing.pricing.cleaning_fee.title')}
            LeftIcon="$"
            value={amounts.customCleaningTotal}
            onChange={setCleaning}
            testID={resolveTestID(screens.bookingDetails.numberOfPeopleInput)}
          />
        )}
        {isFSV && (
          <>
            <PrepaidMenuItemsCosts />
            <NumberInput
              {...field}
              title={text('gratuity')}
              LeftIcon="%"
              decimals={RATE_DECIMALS}
              value={amounts.customGratuityPercent}
              onChange={setGratuity}
              testID={resolveTestID(components.spaceRentalCosts.gratuityPercentageInput)}
            />
          </>
        )}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  icon: { flex: 1 },
  content: { flex: 9, gap: 4 },
  label: { ...legacyTheme.corvantiaTypography.Medium, marginVertical: 4 },
  struck: { textDecorationLine: 'line-through' },
  field: { marginVertical: 4 },
})
