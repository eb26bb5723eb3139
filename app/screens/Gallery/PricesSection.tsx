/*
 * Shows ratings and price breakdowns with amounts written out by hand. The lines marked with
 * explain open a tooltip sheet when pressed, and one rating can be edited and feeds its choice
 * back through state. No price is computed here.
 */
import { useState } from 'react'
import { Text } from 'react-native'
import { openTooltipSheet } from 'app/components/sheets/tooltipSheet'
import { PriceLineItem } from 'app/components/text/PriceLineItem'
import { PriceSummary } from 'app/components/text/PriceSummary'
import { Rating } from 'app/components/text/Rating'
import { typography } from 'app/theme/typography'
import { Example } from './Example'

/**
 * Shared by three price lines, so whichever of them is pressed opens the same "Processing" text.
 */
const explain = () =>
  openTooltipSheet(<Text style={typography.body2}>It keeps the marketplace running.</Text>, {
    title: 'Processing',
  })

/**
 * The total is typed in, not summed, so keep it in step with the lines: 400.00 - 40.00 + 35.00 +
 * 22.12 = 417.12. The last line item has a caption but no label or value, and adds nothing to the
 * sum.
 */
export function PricesSection() {
  // Used by the editable rating alone; the others have fixed numbers. It starts at 3, and the
  // number picked comes back through onRatingSelect.
  const [rating, setRating] = useState(3)
  return (
    <>
      <Example name="Rating: 4, 4.2, 0.3, none, with a link to the reviews">
        <Rating rating={4} reviewsAmount={12} />
        <Rating rating={4.2} reviewsAmount={128} />
        <Rating rating={0.3} reviewsAmount={1} />
        <Rating reviewsAmount={0} />
        <Rating rating={4.9} reviewsAmount={31} scrollToReviews={() => {}} />
      </Example>
      <Example name="Rating: editable">
        <Rating rating={rating} editable onRatingSelect={setRating} />
      </Example>
      <Example name="PriceSummary">
        <PriceSummary
          lineItems={[
            { label: '$100.00 x 4 hours', value: '$400.00', onPress: explain },
            { label: 'Long booking', value: '-$40.00', highlighted: true, nested: true },
            { label: 'Cleaning', value: '$35.00', caption: 'After each booking' },
            { label: 'Processing', value: '$22.12', boldPrice: true, onPress: explain },
            { caption: 'You will be charged only when the host accepts your request.' },
          ]}
          total={{ label: 'Total', value: '$417.12' }}
        />
      </Example>
      <Example name="PriceLineItem alone, with a long label">
        <PriceLineItem
          label="Insurance for damages to the property and its contents"
          priceLabel="$12.00"
          onPress={explain}
        />
      </Example>
    </>
  )
}
