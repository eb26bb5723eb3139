/*
 * Checks the lines that `getQuoteLineItems` makes of a quote, without rendering or a store. Small
 * builders give a rental and a quote around it, and each case flattens the lines and the total
 * into strings, so that order, labels, amounts and the presence of an explanation are compared at
 * once.
 */
import { SplitPaymentVariant } from 'app/records/bookingInProgress/payment/splitPaymentVariant'
import type { BookingInformation } from 'app/records/prices/bookingInformation'
import { getQuoteLineItems, type QuoteLineOptions } from './useQuoteLineItems'

/**
 * The rental's line is 400 - 40 + 50 = 410 with the cleaning fee, and 360 where the fee has its
 * own line.
 */
const rental = {
  subtotal_amount: 400,
  discounts: [{ type: 'DAY_RATE_DISCOUNT', discount_str: '10% off', discount_amount: 40 }],
  addtl_charges: [{ type: 'CLEANING_FEE', value: 50 }],
}
/**
 * Overrides replace whole keys: a `guest` passed in drops the default taxes and split payment fee.
 * The default remainder is 410 + 36 + 30 = 476.
 */
const quote = (calculations: object = {}): BookingInformation => ({
  children: [{ type: 'SPACE_RENTAL', meta: { booking: rental } }],
  master: {
    calculations: {
      guest: { fee: 36, total_tax_amount: 30, split_payment: { fee: 10 } },
      ...calculations,
    },
  },
  guest_payment_method_details: { subtotal_remaining: 476 },
})
/**
 * Its `guest` has no tax amount, so no line for taxes is expected. The rate of 0.125 has to appear
 * as 12.5%.
 */
const fullService = quote({
  space_rental_guest: 0,
  included_items_guest: 200,
  guest: { fee: 36, gratuity_amount: 25, gratuity_rate: 0.125 },
})

const listing = {
  _id: 'loft',
  country: 'US',
  prices: [{ currency: 'USD' }],
}

// In the case with two payments, the lines before the extra fee add up to 360 + 20 + 50 + 36 + 30
// = 496. The fee of 10 makes 506, and the 25 of credits change nothing.
test.each<[string, QuoteLineOptions, string[], boolean?]>([
  ['no quote', { contract: null }, []],
  [
    'a quote with credits',
    { contract: quote(), processedCredits: 25 },
    [
      'Space rental total $410.00 ?',
      'Processing fee $36.00 ?',
      'Taxes $30.00',
      'Credits -$25.00',
      'Total including taxes $476.00',
    ],
  ],
  [
    'the first, empty quote before taxes',
    { contract: { children: [] }, disableSalesTax: true },
    [
      'Space rental total $0.00 ?',
      'Processing fee $0.00 ?',
      'Taxes Calculated at checkout',
      'Total before taxes $0.00',
    ],
  ],
  [
    'two payments, where credits don’t count, and a cleaning fee of its own',
    {
      contract: {
        ...quote({ add_ons_guest: 20 }),
        guest_payment_method_details: { total: 496, subtotal_remaining: 471 },
      },
      splitPaymentVariant: SplitPaymentVariant.PayPart,
      processedCredits: 25,
      hideCleaningFee: false,
    },
    [
      'Space rental total $360.00 ?',
      'Add-ons $20.00 ?',
      'Cleaning fee $50.00',
      'Processing fee $36.00 ?',
      'Part now, part later fee $10.00 ?',
      'Taxes $30.00',
      'Total including taxes $506.00',
    ],
  ],
  [
    'full service',
    { contract: fullService },
    [
      'Space rental included $0.00',
      '10% off -$40.00',
      'Food and drink credit $200.00 ?',
      '12.5% staff gratuity $25.00 ?',
      'Cleaning fee $50.00',
      'Processing fee $36.00 ?',
      'Total including taxes $476.00',
    ],
    true,
  ],
])('the lines of %s', (_name, options, lines, active = false) => {
  // The fixed locale keeps the formatted amounts the same on every machine.
  const { lineItems, totalLineItem } = getQuoteLineItems(
    options,
    { ...listing, full_service: { active } },
    'en-US',
  )
  // Without a quote there is no total line either, which leaves an empty list.
  const shown = [...lineItems, ...(totalLineItem ? [totalLineItem] : [])]
  // A question mark stands for a line that opens an explanation.
  expect(
    shown.map(({ label, value, onPress }) => `${label} ${value}${onPress ? ' ?' : ''}`),
  ).toEqual(lines)
})

// Takes the options of the empty quote above and changes only the country, so the missing line for
// taxes and the other total label come from that alone.
test('outside the US, where prices include the taxes, no line announces more of them', () => {
  const { lineItems, totalLineItem } = getQuoteLineItems(
    { contract: { children: [] }, disableSalesTax: true },
    { ...listing, country: 'GB' },
    'en-US',
  )
  expect([...lineItems, totalLineItem].map((line) => line?.label)).toEqual([
    'Space rental total',
    'Processing fee',
    'Total including taxes',
  ])
})
