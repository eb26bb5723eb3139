/*
 * Lays out the new price of a booking as rental, add-ons, processing costs and total.
 * `getUpdatePrices` reduces the quote to plain amounts once, and each section receives its share
 * of them. Where a section takes both a number and a label, the number goes along for its own
 * checks and the label is the text formatted here.
 */
import { View } from 'react-native'
import { getCurrencyFromListing } from 'app/i18n/currency'
import { useMoney } from 'app/i18n/useMoney'
import type { PendingContracts } from 'app/records/bookings/bookingContract'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import { getUpdatePrices, type getQuotedAddOns } from 'app/screens/UpdateBooking/reviewPricing'
import { legacyTheme } from 'app/theme/legacyTheme'
import { AddOns } from './AddOns'
import { BookingProcessing } from './BookingProcessing'
import { BookingTotal } from './BookingTotal'
import { pricingCardStyles as styles } from './pricingCardStyles'
import { SpaceRental } from './SpaceRental'

type Props = {
  quote: PendingContracts
  listing: Pick<ListingDetails, 'prices' | 'ownerFirstName' | 'ownerLastName'>
  /**
   * The prices already cover the whole count, because `getQuotedAddOns` multiplies them: 2 pieces
   * at 15 arrive as 30. Multiplying again here would overcharge.
   */
  addOns: ReturnType<typeof getQuotedAddOns>
}

/** The breakdown of a changed booking's new price. */
export function ChangeBreakdown({ quote, listing, addOns }: Props) {
  const { prices, ownerFirstName, ownerLastName } = listing
  // Called without an original total, which then counts as 0. `finalDifference` would equal
  // `newTotal` here, so it can't serve as the price change in this breakdown.
  const pricing = getUpdatePrices(quote)
  // Formats the gratuity, the menu and the add-ons. The charges stay numbers, since `SpaceRental`
  // formats those itself.
  const money = useMoney(getCurrencyFromListing(listing))
  return (
    <View>
      <SpaceRental
        bookingInformation={quote}
        prices={prices}
        charges={pricing.charges}
        gratuity={pricing.gratuity}
        gratuityRate={pricing.gratuityRate}
        gratuityPriceLabel={money(pricing.gratuity)}
        prepaidMenuCost={pricing.prepaidMenuCost}
        prepaidMenuCostLabel={money(pricing.prepaidMenuCost)}
        containerStyle={styles.accordionLines}
      />
      {addOns.length > 0 && (
        <AddOns
          addOns={addOns.map(({ name, count, price }) => ({
            name,
            count,
            costDisplay: money(price),
          }))}
          addOnsTaxesAndFees={pricing.addOnsTaxesAndFees}
          addOnsTaxesAndFeesLabel={money(pricing.addOnsTaxesAndFees)}
          ownerFirstName={ownerFirstName}
          ownerLastName={ownerLastName}
          containerStyle={styles.accordionLines}
        />
      )}
      <BookingProcessing
        prices={prices}
        guestFee={pricing.processing}
        salesTax={pricing.salesTax}
        splitPaymentsFee={pricing.splitFee}
        containerStyle={styles.unpadded}
        contentContainerStyle={styles.processingLines}
      />
      <BookingTotal
        prices={prices}
        total={pricing.newTotal}
        labelStyle={legacyTheme.corvantiaTypography.Medium}
        containerStyle={styles.unpadded}
        contentContainerStyle={styles.totalLine}
      />
    </View>
  )
}
