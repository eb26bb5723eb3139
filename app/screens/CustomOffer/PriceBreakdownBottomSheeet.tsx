import { BottomSheet } from 'app/components/sheets/BottomSheet'
import { BottomSheetNames } from 'app/components/sheets/bottomSheetNames'
import { PriceBlock, type PriceRow } from 'app/records/prices/receipt/PriceBlock'

export type PriceBreakdown = { breakdown: PriceRow[]; total: { price: number; label: string } }

/** What makes up one of the sums of an offer. */
export const PriceBreakdownBottomSheeet = ({ prices }: { prices?: PriceBreakdown }) => (
  <BottomSheet name={BottomSheetNames.PriceBreakdown}>
    {!!prices && (
      <PriceBlock
        prices={prices.breakdown}
        totalLabel={prices.total.label}
        totalPrice={prices.total.price}
      />
    )}
  </BottomSheet>
)
