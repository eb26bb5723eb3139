/*
 * Turns a listing's price into the labelled, formatted lines of a price summary. Each builder
 * looks at the same price and returns one line, or undefined when its part doesn't apply.
 * `getPriceLineItems` runs the builders in display order and drops the gaps, while the total has a
 * builder of its own that callers use separately. `showTotal` chooses between an hourly rate and
 * the cost of a whole booking, and `isFlatRate` decides which parts can appear.
 */
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import type { PriceSummaryLine } from 'app/components/text/PriceSummary'
import { localizedCurrencyNative } from 'app/i18n/currency'
import { localized, localizedWithArgs, textsUnder } from 'app/i18n/localized'
import { formatHours } from 'app/i18n/localizedCount'
import type { PriceModalParams } from 'app/screens/ListingCards/cardPrice'

export type PriceParams = Partial<PriceModalParams>

type Locale = string | null | undefined
/** Returns a line item, or undefined if the price has no such part. */
type Builder = (price: PriceParams, locale: Locale) => PriceSummaryLine | undefined

const ids = testIDs.components.listingPriceModal
const text = textsUnder('list_item.price_details')

/**
 * A missing amount is formatted as zero, so a builder that wants no line for it has to check
 * before calling this. The defaults replace undefined but not null.
 */
const money = (amount = 0, { currency = 'USD' }: PriceParams, locale: Locale) =>
  localizedCurrencyNative(amount, currency, locale, true)

const lineTestIDs = (labelTestID: string, valueTestID: string) => ({
  labelTestID: resolveTestID(labelTestID),
  valueTestID: resolveTestID(valueTestID),
})

/**
 * For a total, a rate of 100, 4 hours and a subtotal of 400 give "$100 x 4 hours" and "$400". The
 * subtotal comes from the price and isn't multiplied here, so the two must already agree.
 */
export const getHourlyPriceLineItem: Builder = (price, locale) => {
  const { showTotal, attendeesMin, attendeesMax } = price
  const variant = showTotal ? 'total' : 'hourly'
  // The range of attendees needs both ends. If either is missing or 0, the line has no caption.
  const caption =
    attendeesMin && attendeesMax
      ? localizedWithArgs(`list_item.price_details.${variant}.sublabel`, attendeesMin, attendeesMax)
      : undefined
  const rate = money(price.hourlyPrice, price, locale)
  if (!showTotal) {
    return {
      label: text('hourly.price'),
      value: rate,
      caption,
      ...lineTestIDs(ids.hourlyPriceLabel, ids.hourlyPriceValueLabel),
    }
  }
  return {
    label: `${rate} x ${formatHours(price.numHours ?? 0)}`,
    value: money(price.subtotal, price, locale),
    caption,
    ...lineTestIDs(ids.priceSummaryDescriptionLabel, ids.priceSummaryValueLabel),
  }
}

export const getHourlyDiscountLineItem: Builder = (price, locale) => {
  const { hourlyDiscountPercentage, hourlyDiscount, showTotal } = price
  // An hourly price shows the bare percentage, such as "10%", because there are no hours to apply
  // it to.
  if (!hourlyDiscountPercentage) return undefined
  const percentage = localizedWithArgs('common.percent', hourlyDiscountPercentage)
  if (!showTotal) {
    return {
      label: text('hourly.discount'),
      value: percentage,
      ...lineTestIDs(ids.hourlyDiscountLabel, ids.hourlyDiscountPercentageLabel),
    }
  }
  // In a total the percentage moves into the label and the amount becomes the value. It arrives as
  // a positive number and is negated here: 40 reads "-$40".
  if (!hourlyDiscount) return undefined
  return {
    label: localizedWithArgs('list_item.price_details.total.discount', percentage),
    value: money(-hourlyDiscount, price, locale),
    highlighted: true,
    ...lineTestIDs(ids.hourlyDiscountLabel, ids.hourlyDiscountSummaryLabel),
  }
}

export const getCleaningFeeLineItem: Builder = (price, locale) =>
  price.cleaningFee
    ? {
        label: text('cleaning_fee'),
        value: money(price.cleaningFee, price, locale),
        ...lineTestIDs(ids.cleaningFeeLabel, ids.cleaningFeeValueLabel),
      }
    : undefined

/**
 * Before there is a total, this line is a caption without label or value, so code that reads the
 * lines can't count on either. In a total the line stays even when the fee is 0.
 */
const getProcessingFeeLineItem: Builder = (price, locale) =>
  price.showTotal
    ? {
        label: text('total.processing_fee'),
        value: money(price.processingFee, price, locale),
        ...lineTestIDs(ids.processingFeeLabel, ids.processingFeeSummaryLabel),
      }
    : { caption: text('hourly.fee_label') }

/**
 * Formats without the extra flag that `money` passes, so the total may be written differently from
 * the lines above it.
 */
export const getTotalAmountLineItem: Builder = ({ showTotal, total = 0, currency }, locale) =>
  showTotal
    ? {
        label: text('total.subtotal'),
        value: localizedCurrencyNative(total, currency ?? 'USD', locale),
        ...lineTestIDs(ids.estimatedTotalLabel, ids.estimatedTotalSummaryLabel),
      }
    : undefined

const getStaffGratuityLineItem: Builder = (price, locale) => {
  const { flatRateGratuityAmount: amount, flatRateGratuityPercent: percent } = price
  // The label needs the percentage and the value needs the amount, so the line is left out if
  // either is missing or 0.
  if (!amount || !percent) return undefined
  return {
    label: localizedWithArgs('list_item.price_details.flat_rate.staff_gratuity', percent),
    value: money(amount, price, locale),
    ...lineTestIDs(ids.staffGratuityLabel, ids.staffGratuityValueLabel),
  }
}

const getFandBAmountLineItem: Builder = (price, locale) =>
  price.flatRateFAndBAmount
    ? {
        label: text('flat_rate.f_and_b'),
        caption: text('flat_rate.f_and_b.caption'),
        value: money(price.flatRateFAndBAmount, price, locale),
        ...lineTestIDs(ids.foodAndBeverageLabel, ids.foodAndBeverageValueLabel),
      }
    : undefined

/** For a flat rate. A rental without a price of its own is included in the food and drinks. */
export const getSpaceRentalLabel = (subtotal: number) =>
  localized(`components.space_rental.${subtotal ? 'total' : 'total_included'}`)

const getFlatRateSubtotalLineItem: Builder = (price, locale) => {
  const { flatRateBookingSubtotal: subtotal } = price
  // Compares with null instead of testing for truthiness, because 0 is meaningful here: it selects
  // the label for an included rental.
  if (subtotal == null) return undefined
  return {
    label: getSpaceRentalLabel(subtotal),
    value: money(subtotal, price, locale),
    ...lineTestIDs(ids.flatRateSubtotalLabel, ids.flatRateSubtotalValueLabel),
  }
}

/**
 * Removes both the `false` of a skipped builder and the undefined of one that had nothing to show,
 * and narrows the type for the caller.
 */
const isLine = (line?: PriceSummaryLine | false): line is PriceSummaryLine => !!line

/** The line items of a listing card's price. In an hourly price `isFlatRate` is undefined. */
export function getPriceLineItems(price: PriceParams, locale: Locale) {
  const { isFlatRate } = price
  // Three cases matter: undefined is an hourly price without food or gratuity lines, false shows
  // the hours and permits those lines, and true replaces the hours with the rental subtotal.
  const knowsFlatRate = isFlatRate !== undefined
  const build = (builder: Builder) => builder(price, locale)
  return [
    !isFlatRate && build(getHourlyPriceLineItem),
    build(getHourlyDiscountLineItem),
    build(getCleaningFeeLineItem),
    !!isFlatRate && build(getFlatRateSubtotalLineItem),
    knowsFlatRate && build(getFandBAmountLineItem),
    knowsFlatRate && build(getStaffGratuityLineItem),
    build(getProcessingFeeLineItem),
  ].filter(isLine)
}
