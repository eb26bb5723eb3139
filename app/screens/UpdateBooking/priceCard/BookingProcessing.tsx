/*
 * Lists the amounts that come on top of a rental, each as a SpaceRentalItem below a divider. The
 * processing fee has a fixed place, while tax, split payment fee and credits appear only when they
 * are above zero. The component adds nothing up, so the total has to be worked out by the caller.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { Divider } from 'app/components/layout/Divider'
import { openTooltipSheet } from 'app/components/sheets/tooltipSheet'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { getCurrencyFromListing } from 'app/i18n/currency'
import { localized } from 'app/i18n/localized'
import { useMoney } from 'app/i18n/useMoney'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import { ProcessingBottomSheetV2 } from 'app/records/prices/explainingSheets'
import { SpaceRentalItem } from 'app/records/prices/receipt/SpaceRentalItem'
import { colorTokens } from 'app/theme/colorTokens'

const ids = testIDs.components.bookingProcessing

type Props = {
  prices?: ListingDetails['prices']
  /**
   * Its row is not conditional: it is drawn even when the fee is undefined or 0.
   */
  guestFee?: number
  /**
   * Null, undefined and 0 all leave out the tax row. The truthiness check in front of the
   * comparison also rules out null for the type checker.
   */
  salesTax?: number | null
  splitPaymentsFee?: number
  /**
   * Expected as a positive number and negated for display: 25 is formatted as -25 and drawn in
   * green. A negative value would hide the row.
   */
  processedCredits?: number
  containerStyle?: StyleProp<ViewStyle>
  contentContainerStyle?: StyleProp<ViewStyle>
}

/** Fees and taxes on top of the rental and the add-ons, and the credits that are deducted. */
export function BookingProcessing({
  prices = [],
  guestFee,
  salesTax = null,
  splitPaymentsFee = 0,
  processedCredits = 0,
  containerStyle,
  contentContainerStyle,
}: Props) {
  // The currency is derived from the prices alone, so leaving them out makes all rows depend on
  // what getCurrencyFromListing returns for an empty list.
  const money = useMoney(getCurrencyFromListing({ prices }))
  // Only the processing row reacts to a press, by opening a sheet that explains the fee. The other
  // rows switch their tooltip off.
  return (
    <View style={[styles.block, containerStyle]}>
      <Divider style={styles.divider} />
      <View style={[styles.lines, contentContainerStyle]}>
        <SpaceRentalItem
          label={localized('components.space_rental.subtitle.processing')}
          price={money(guestFee)}
          onPress={() =>
            openTooltipSheet(<ProcessingBottomSheetV2 />, {
              title: localized('components.processing_bottom_sheet.title'),
            })
          }
          itemContainerTestId={resolveTestID(ids.bookingProcessingContainer)}
        />
        {!!salesTax && salesTax > 0 && (
          <SpaceRentalItem
            label={localized('manage_booking.booking_details.taxes')}
            price={money(salesTax)}
            toolTip={false}
            itemContainerTestId={resolveTestID(ids.salesTaxContainer)}
          />
        )}
        {splitPaymentsFee > 0 && (
          <SpaceRentalItem
            label={localized('screens.checkout.label.pay_part_now_line_item')}
            price={money(splitPaymentsFee)}
            toolTip={false}
            itemContainerTestId={resolveTestID(ids.partNowPartLaterFeeContainer)}
          />
        )}
        {processedCredits > 0 && (
          <SpaceRentalItem
            label={localized('list_item.price_details.credits')}
            price={money(-processedCredits)}
            toolTip={false}
            priceStyle={styles.credits}
            itemContainerTestId={resolveTestID(ids.creditsContainer)}
          />
        )}
      </View>
    </View>
  )
}

/**
 * The gap separates only the rows that are rendered, so hidden ones leave no empty space. The
 * divider gives up its bottom margin because the padding of the rows already sets the distance.
 */
const styles = StyleSheet.create({
  block: { paddingHorizontal: 16 },
  divider: { marginBottom: 0 },
  lines: { gap: 12, paddingVertical: 32 },
  credits: { color: colorTokens.green900 },
})
