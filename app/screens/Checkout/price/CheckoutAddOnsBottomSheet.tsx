/*
 * Shows the booked add-ons with their count, unit price and additional charges, and closes with a
 * total. The items of the quote give the order and the counts, while names, prices and charges
 * come from the add-ons selected beside it, joined by id. The total is taken from the quote's
 * calculations and isn't summed from the rows.
 */
import { Fragment } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { Divider } from 'app/components/layout/Divider'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { getCurrencyFromListing, localizedCurrencyNative } from 'app/i18n/currency'
import { localized } from 'app/i18n/localized'
import { selectActiveListing } from 'app/screens/Listing/listingSelectors'
import { selectAddOns, selectBookingInformation } from 'app/screens/NewBooking/quoteSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { preferredLangSelector } from 'app/session/userSelectors'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'

const ids = testIDs.components.addOnsBottomSheet

/** The add-ons of the booking, each with its price and what comes on top of it. */
export function CheckoutAddOnsBottomSheet() {
  const { master } = useAppSelector(selectBookingInformation)
  const addOns = useAppSelector(selectAddOns)
  const currency = getCurrencyFromListing(useAppSelector(selectActiveListing))
  const locale = useAppSelector(preferredLangSelector)
  const money = (amount?: number | string) => localizedCurrencyNative(amount, currency, locale)
  // Joins and filters in one pass. Given an ITEM with a known id and count 2, an item of another
  // type and an ITEM whose id isn't among the add-ons, one row with x2 remains: the other two
  // yield an empty list, which flatMap drops.
  const ordered = (master?.items ?? []).flatMap((item) => {
    const addOn = item.type === 'ITEM' && addOns.find(({ _id }) => _id === item.info.item_id)
    return addOn ? [{ addOn, count: item.info.count }] : []
  })

  // The price in a row is for one unit: three pieces at 10 show x3 and 10, not 30. A charge
  // without an id takes its place in the list as its key. The last divider and the total are drawn
  // even when there are no rows.
  return (
    <View style={styles.sheet}>
      {ordered.map(({ addOn, count }, index) => (
        <Fragment key={addOn._id}>
          {index > 0 && <Divider variant="extraSmall" />}
          <View style={styles.row} testID={resolveTestID(ids.addOnItemContainer)}>
            <Text style={styles.name}>{addOn.name}</Text>
            <Text style={typography.body2}>x{count}</Text>
            <Text style={typography.body2}>{money(addOn.unitCost)}</Text>
          </View>
          {addOn.additionalCharges?.map((charge, place) => (
            <View
              key={charge.charge_id ?? place}
              style={[styles.row, { marginTop: place ? 2 : 4 }]}
              testID={resolveTestID(ids.addOnItemFeeContainer)}
            >
              <Text style={[styles.name, styles.fee]}>
                {`${charge.label} (${charge.cost_display_string})`}
              </Text>
              <Text style={styles.fee}>{money(charge.amount)}</Text>
            </View>
          ))}
        </Fragment>
      ))}
      <Divider variant="extraSmall" />
      <View style={styles.row} testID={resolveTestID(ids.addOnsTotalContainer)}>
        <Text style={[styles.name, typography.headline2M]}>
          {localized('components.price_details.total_including_tax')}
        </Text>
        <Text style={typography.headline2M}>
          {money(master?.calculations?.add_ons_guest_with_tax)}
        </Text>
      </View>
    </View>
  )
}

/**
 * The name takes the width that is left, which pushes counts and amounts to the right edge.
 */
const styles = StyleSheet.create({
  sheet: { paddingTop: 6, paddingBottom: 24 },
  row: { flexDirection: 'row', gap: 24 },
  name: { ...typography.body2, flex: 1 },
  fee: { ...typography.body1, color: colorTokens.gray600 },
})
