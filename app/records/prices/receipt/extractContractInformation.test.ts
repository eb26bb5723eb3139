/*
 * Checks the receipt lines, their order and the total for guests and hosts, from small hand-made
 * contracts. The line items are flattened to strings such as "Service fee - 60", so one comparison
 * covers label, sign and amount.
 */
import type { BookingContract } from 'app/records/bookings/bookingContract'
import { extractContractInformation } from 'app/records/prices/receipt/extractContractInformation'

/**
 * The amounts fit together: 500 + 75 - 50 = 525. The second day-rate discount of 5 is there to be
 * ignored.
 */
const rental: BookingContract = {
  type: 'SPACE_RENTAL',
  primary_amount: { me: 500 },
  amount: { me: 525 },
  secondary_charges: [
    { type: 'upcharge', meta: { charge_str: 'Cleaning', charge_amount: 75 } },
    {
      type: 'discount',
      meta: { type: 'DAY_RATE_DISCOUNT', discount_str: '10% off', discount_amount: 50 },
    },
    {
      type: 'discount',
      meta: { type: 'DAY_RATE_DISCOUNT', discount_str: 'Second', discount_amount: 5 },
    },
  ],
}
/**
 * `more` adds fields beside the calculations, such as the split payment flag.
 */
const master = (calculations: BookingContract['calculations'], more = {}): BookingContract => ({
  type: 'MASTER',
  calculations,
  ...more,
})
const customer = { fee: 30, payment: 600, split_payment_fee_amount: 12 }
/**
 * Holds the sums of both users at once, so the same contract shows that neither receipt takes
 * lines from the other.
 */
const guestSums = {
  tenant: { summary: { me: { customer } } },
  guest: { total_tax_amount: 8 },
  host: { fee: 60, payout: 465 },
}

type Receipt = ReturnType<typeof extractContractInformation>
const formatItems = (items: Receipt['payoutItems']) =>
  items.map(({ label, price, minus }) => `${label} ${minus ? '- ' : ''}${price}`)

// An amount of 0 keeps the lines for overtime and add-ons, while a gratuity with a rate of 0 gets
// no line. The total comes from the contract: the guest's lines add up to 575, but 600 is
// expected.
test.each<[string, BookingContract[], boolean, string[], number]>([
  ['a guest, without contracts', [], true, ['Space rental total 0', 'Processing fee 0'], 0],
  ['a host, without contracts', [], false, ['Space rental total 0', 'Service fee - 0'], 0],
  [
    'a guest who pays in two parts',
    [rental, master(guestSums, { split_payment_checkout: true })],
    true,
    ['Space rental total 525', 'Processing fee 30', 'Taxes 8', 'Part now, part later fee 12'],
    600,
  ],
  [
    'the host of the same booking',
    [rental, master(guestSums, { split_payment_checkout: true })],
    false,
    ['Space rental total 525', 'Service fee - 60'],
    465,
  ],
  [
    'a guest with extra charges',
    [
      master({
        overtime: { amount: 0 },
        add_ons: { amount: 0 },
        included_items_guest: 90,
        gratuity_amount: 20,
        gratuity_rate: 0.14,
      }),
    ],
    true,
    [
      'Space rental total 0',
      'Overtime 0',
      'Add-ons total 0',
      'Food and drink credit 90',
      '14% staff gratuity 20',
      'Processing fee 0',
    ],
    0,
  ],
  [
    'a guest with a gratuity without a rate',
    [master({ gratuity_amount: 20, gratuity_rate: 0 })],
    true,
    ['Space rental total 0', 'Processing fee 0'],
    0,
  ],
])('the receipt for %s', (_, contracts, isGuest, lines, total) => {
  const receipt = extractContractInformation(contracts, 'me', isGuest)
  expect(formatItems(receipt.payoutItems)).toEqual(lines)
  expect(receipt.payoutTotal).toBe(total)
  // Add-ons of 0 still count as present; null stands for none.
  expect(receipt.showAddOnsPriceBlock).toBe(receipt.addOnsTotal !== null)
})

test('a rental lists its extra charges, and its first day-rate discount', () => {
  const { spaceRentalItems, spaceRentalTotal } = extractContractInformation([rental], 'me', true)
  // "Cleaning" becomes "Cleaning fee" through the translated texts.
  expect(formatItems(spaceRentalItems)).toEqual(['Subtotal 500', 'Cleaning fee 75', '10% off - 50'])
  expect(spaceRentalTotal).toBe(525)
})
