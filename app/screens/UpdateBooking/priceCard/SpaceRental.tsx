/*
 * Lists the parts of a rental price, from the hourly rate down to the gratuity. The hourly price,
 * discounts and cleaning fee are worked out by `useSpaceRental`, while charges, menu and gratuity
 * come in as props. Optional lines appear only when their amounts call for it. Pressing the
 * hourly, cleaning, menu or gratuity line opens a sheet that explains it; the charges have no such
 * sheet.
 */
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native'
import { openTooltipSheet } from 'app/components/sheets/tooltipSheet'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { getCurrencyFromListing } from 'app/i18n/currency'
import { localized, localizedWithArgs } from 'app/i18n/localized'
import { useMoney } from 'app/i18n/useMoney'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import type { BookingInformation } from 'app/records/prices/bookingInformation'
import { openGratuitySheet, openPrepaidMenuSheet } from 'app/records/prices/explainingSheets'
import { DiscountRows } from 'app/records/prices/receipt/DiscountRows'
import { CleaningBottomSheet, SpaceRentalInfoSheet } from 'app/records/prices/receipt/feeSheets'
import { SpaceRentalItem } from 'app/records/prices/receipt/SpaceRentalItem'
import { useSpaceRental } from 'app/records/prices/receipt/useSpaceRental'
import { legacyTheme } from 'app/theme/legacyTheme'

const ids = testIDs.components.spaceRental

type Props = {
  bookingInformation: Pick<BookingInformation, 'children'>
  /**
   * Only used to find the currency. The amounts themselves come from the quote and the other
   * props.
   */
  prices?: ListingDetails['prices']
  containerStyle?: StyleProp<ViewStyle>
  /**
   * The label is also the React key, so labels must differ within the list. Each entry is shown,
   * even one with a price of 0; `getUpdatePrices` drops those before they get here.
   */
  charges?: { label: string; price: number }[]
  /**
   * Shown only if the rate is above 0 too: a gratuity of 40 with a rate of 0 gives no line.
   */
  gratuity?: number
  /** In percent. */
  gratuityRate?: number
  /**
   * Pass it together with `gratuity`: the number decides whether the line exists, and this text is
   * what the line shows. The menu cost and its label work the same way.
   */
  gratuityPriceLabel?: string
  prepaidMenuCost?: number
  prepaidMenuCostLabel?: string
}

/** The breakdown of a quote's rental. Most lines open an explanation. */
export function SpaceRental({
  bookingInformation,
  prices = [],
  containerStyle,
  charges = [],
  gratuity = 0,
  gratuityRate = 0,
  gratuityPriceLabel = '',
  prepaidMenuCost = 0,
  prepaidMenuCostLabel = '',
}: Props) {
  // One currency for the formatter, the rental hook and the discount rows, so that the lines can't
  // disagree.
  const currency = getCurrencyFromListing({ prices })
  const money = useMoney(currency)
  const rental = useSpaceRental({ bookingInformation, currency })
  // Used twice, as the heading of the block and as the title of the sheet behind the hourly price.
  const title = localized('components.space_rental_bottom_sheet.title')
  return (
    <View style={[styles.block, containerStyle]} testID={resolveTestID(ids.spaceRentalContainer)}>
      <Text role="heading" aria-level={2} style={legacyTheme.corvantiaHeadlines.H6}>
        {title}
      </Text>
      <SpaceRentalItem
        label={rental.hourlyPriceLabel}
        price={rental.hourlyPriceTotal}
        onPress={() =>
          openTooltipSheet(<SpaceRentalInfoSheet />, {
            title,
            testID: resolveTestID(ids.spaceRentalModalTitle),
          })
        }
      />
      <DiscountRows currency={currency} discounts={rental.discounts} />
      {rental.showCleaningFee && (
        <SpaceRentalItem
          label={localized('components.space_rental.subtitle.cleaning')}
          price={rental.cleaningPrice}
          onPress={() =>
            openTooltipSheet(<CleaningBottomSheet />, {
              title: localized('components.cleaning_bottom_sheet.title'),
            })
          }
        />
      )}
      {charges.map(({ label, price }) => (
        <SpaceRentalItem key={label} label={label} price={money(price)} toolTip={false} />
      ))}
      {prepaidMenuCost > 0 && (
        <SpaceRentalItem
          label={localized('components.price_details.prepaid_menu.subtitle')}
          price={prepaidMenuCostLabel}
          onPress={openPrepaidMenuSheet}
        />
      )}
      {gratuity > 0 && gratuityRate > 0 && (
        <SpaceRentalItem
          label={localizedWithArgs(
            'list_item.price_details.flat_rate.staff_gratuity',
            gratuityRate,
          )}
          price={gratuityPriceLabel}
          onPress={openGratuitySheet}
        />
      )}
    </View>
  )
}

/**
 * These are defaults, since `containerStyle` comes later in the style array. With `accordionLines`
 * from the price card, the sides go from 16 to 0, the top from 32 to 4 and the bottom from 32 to
 * 8.
 */
const styles = StyleSheet.create({
  block: { gap: 12, paddingHorizontal: 16, paddingVertical: 32 },
})
