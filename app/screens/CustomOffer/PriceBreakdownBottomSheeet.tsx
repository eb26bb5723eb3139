import { BottomSheet } from 'app/components/sheets/BottomSheet'
import { BottomSheetNames } from 'app/components/sheets/bottomSheetNames'
import { PriceBlock, type PriceRow } from 'app/records/prices/receipt/PriceBlock'

export type PriceBreakdown = { breakdown: PriceRow[]; total: { price: number; label: string } }

type Props = { currency: string; prices?: PriceBreakdown }

/** The line items behind one of an offer's totals. */
export const PriceBreakdownBottomSheeet = ({ currency, prices }: Props) => (
  <BottomSheet name={BottomSheetNames.PriceBreakdown}>
    {!!prices && (
      <PriceBlock
        currency={currency}
        prices={prices.breakdown}
        totalLabel={prices.total.label}
        totalPrice={prices.total.price}
      />
    )}
  </BottomSheet>
)
