/*
 * Lays out one add-on in a bottom sheet from texts and flags that useAddOnStrings has prepared. It
 * decides little itself: it leaves out the parts that are empty and formats the charges that
 * aren't percentages.
 */
import { StyleSheet, Text, View } from 'react-native'
import { BottomSheet } from 'app/components/sheets/BottomSheet'
import { BottomSheetNames } from 'app/components/sheets/bottomSheetNames'
import { textsUnder } from 'app/i18n/localized'
import { useMoney } from 'app/i18n/useMoney'
import type { useAddOnStrings } from 'app/screens/UpdateBooking/useAddOnStrings'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'

/**
 * Picked from the return type of the hook, so a field renamed or retyped there shows up here as a
 * type error.
 */
type Props = Pick<
  ReturnType<typeof useAddOnStrings>,
  | 'category'
  | 'showCategory'
  | 'label'
  | 'price'
  | 'getCombinedPrice'
  | 'description'
  | 'additionalCharges'
  | 'showAdditionalCharges'
  | 'currencyCode'
>

const text = textsUnder('manage_booking.booking_details.add_ons_bottom_sheet')

/** The details of an add-on that was tapped in a table of prices. */
export function AddOnsBottomSheet({
  category,
  showCategory,
  label,
  price,
  getCombinedPrice,
  description,
  additionalCharges,
  showAdditionalCharges,
  currencyCode,
}: Props) {
  const money = useMoney(currencyCode)
  // A price of 0 is still shown, since just null and undefined hide it. The double negation turns
  // an empty label or description into false, because React Native can't render a bare string
  // outside a Text. A charge in '%' shows its display string, and any other its amount as money.
  return (
    <BottomSheet name={BottomSheetNames.AddOns} title={text('title')}>
      {showCategory && <Text style={styles.category}>{category}</Text>}
      {!!label && <Text style={styles.name}>{label}</Text>}
      {price != null && <Text style={styles.price}>{getCombinedPrice()}</Text>}
      {!!description && <Text style={styles.description}>{description}</Text>}
      {showAdditionalCharges && (
        <View style={styles.charges}>
          <Text style={legacyTheme.corvantiaHeadlines.H5}>{text('taxes_fees')}</Text>
          {additionalCharges.map((charge, index) => (
            <View key={charge.charge_id ?? index} style={styles.charge}>
              <Text style={styles.chargeName}>{charge.label}</Text>
              <Text style={styles.price}>
                {charge.charge_unit === '%' ? charge.cost_display_string : money(charge.amount)}
              </Text>
            </View>
          ))}
        </View>
      )}
    </BottomSheet>
  )
}

/**
 * Has to stand before the styles, which spread these as soon as the module loads.
 */
const { corvantiaHeadlines, corvantiaTypography } = legacyTheme

/**
 * The price style also serves the charges; its top margin of 10 matches that of chargeName, which
 * keeps both on one line.
 */
const styles = StyleSheet.create({
  category: { ...corvantiaTypography.Regular, color: colorTokens.gray600 },
  name: { ...corvantiaHeadlines.H4, marginTop: 10 },
  price: { ...corvantiaTypography.Regular, marginTop: 10 },
  description: { ...corvantiaTypography.Large, marginTop: 20, color: colorTokens.gray600 },
  charges: { marginTop: 20, marginBottom: 10 },
  charge: { flexDirection: 'row', alignItems: 'baseline', gap: 16 },
  chargeName: { ...corvantiaTypography.Regular, flex: 1, marginTop: 10 },
})
