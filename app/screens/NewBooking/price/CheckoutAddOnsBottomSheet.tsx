/*
 * Lays out the add-ons part of a quote: a row per ordered add-on with its extra charges below it,
 * then the taxes and the total. Names and unit costs come from the add-ons in the store, counts
 * and totals from the `master` part of the booking's pricing, and the two are joined by item id.
 * Row prices are multiplied out here, but the total is the quote's own figure and isn't summed
 * from the rows.
 */
import { Fragment } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { Divider } from 'app/components/layout/Divider'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { getCurrencyFromListing, localizedCurrencyNative } from 'app/i18n/currency'
import { localized } from 'app/i18n/localized'
import { useUserLocale } from 'app/i18n/useUserLocale'
import {
  selectAddOns,
  selectBookingInformation,
} from 'app/records/bookingInProgress/quoteSelectors'
import { selectListing } from 'app/records/listings/listingSelectors'
import type { AddOnCharge } from 'app/services/listings/addOnsConverter'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'

const ids = testIDs.components.addOnsBottomSheet

/** The add-ons of the booking, with their prices and fees. */
export function CheckoutAddOnsBottomSheet({ listingId }: { listingId: string }) {
  const { master } = useAppSelector((state) => selectBookingInformation(state, listingId))
  const addOns = useAppSelector((state) => selectAddOns(state, listingId))
  const currency = getCurrencyFromListing(
    useAppSelector((state) => selectListing(state, listingId)),
  )
  const locale = useUserLocale()
  const money = (amount?: number | string) => localizedCurrencyNative(amount, currency, locale)
  // Without a quote both figures are 0. If just the taxed figure is missing, `total` falls back to
  // `beforeTaxes`, which hides the tax row. With 100 and 108 the sheet shows 8 of taxes and a
  // total of 108; with 100 alone it shows a total of 100.
  const { add_ons_guest: beforeTaxes = 0, add_ons_guest_with_tax: total = beforeTaxes } =
    master?.calculations ?? {}
  const hasTaxes = total > beforeTaxes
  // Keeps the order of the quote. An item of another type gives `false` and an id without a
  // matching add-on gives `undefined`; both become an empty array, which `flatMap` drops.
  const ordered = (master?.items ?? []).flatMap((item) => {
    const addOn = item.type === 'ITEM' && addOns.find(({ _id }) => _id === item.info.item_id)
    return addOn ? [{ addOn, count: item.info.count }] : []
  })

  // Charges are based on the price of the whole row: for 2 units at 30, a '%' charge with amount
  // 0.1 gives 0.1 × 60 = 6, while a fixed charge of 5 stays 5 whatever the count.
  return (
    <View style={styles.sheet}>
      {ordered.map(({ addOn, count }, index) => (
        <Fragment key={addOn._id}>
          {index > 0 && <Divider variant="extraSmall" />}
          <View style={styles.row} testID={resolveTestID(ids.addOnItemContainer)}>
            <Text style={styles.name}>{addOn.name}</Text>
            <Text style={typography.body2}>x{count}</Text>
            <Text style={typography.body2}>{money(addOn.unitCost * count)}</Text>
          </View>
          {addOn.additionalCharges?.map((charge, index) => (
            <View
              key={charge.charge_id ?? index}
              style={[styles.row, { marginTop: index ? 2 : 4 }]}
              testID={resolveTestID(ids.addOnItemFeeContainer)}
            >
              <Text style={[styles.name, styles.fee]}>
                {`${charge.label} (${charge.cost_display_string})`}
              </Text>
              <Text style={styles.fee}>
                {money(getChargeAmount(charge, addOn.unitCost * count))}
              </Text>
            </View>
          ))}
        </Fragment>
      ))}
      <Divider variant="extraSmall" />
      {hasTaxes && (
        <View style={[styles.row, styles.taxes]}>
          <Text style={styles.name}>{localized('manage_booking.booking_details.taxes')}</Text>
          <Text style={typography.body2}>{money(total - beforeTaxes)}</Text>
        </View>
      )}
      <View style={styles.row} testID={resolveTestID(ids.addOnsTotalContainer)}>
        <Text style={[styles.name, typography.headline2M]}>
          {localized(
            hasTaxes ? 'components.price_details.total_including_tax' : 'common.labels.total',
          )}
        </Text>
        <Text style={typography.headline2M}>{money(total)}</Text>
      </View>
    </View>
  )
}

/** A charge in percent is a fraction of the price. Any other charge is a fixed amount. */
const getChargeAmount = ({ charge_unit, amount = 0 }: AddOnCharge, price: number) =>
  charge_unit === '%' ? amount * price : amount

/**
 * `name` takes the free width, which pushes the amounts to the end of the row. `fee` follows
 * `name` in the style array of a charge, so its typography wins.
 */
const styles = StyleSheet.create({
  sheet: { paddingTop: 6, paddingBottom: 24 },
  row: { flexDirection: 'row', gap: 24 },
  name: { ...typography.body2, flex: 1 },
  taxes: { marginBottom: 12 },
  fee: { ...typography.body1, color: colorTokens.gray600 },
})
