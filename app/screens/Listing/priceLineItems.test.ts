/*
 * Checks which lines a price is broken down into, their order and how the amounts read in US
 * English. The `total` fixture extends `hourly`, and the tests override the fields that switch a
 * line on or off.
 */
import { getPriceLineItems, getTotalAmountLineItem, type PriceParams } from './priceLineItems'

/**
 * A line without a label is represented by its caption, as the checkout notice is.
 */
const lines = (price: PriceParams) =>
  getPriceLineItems(price, 'en-US').map(({ label, value, caption }) => [label ?? caption, value])

const hourly = { showTotal: false, hourlyPrice: 45.5, currency: 'USD', cleaningFee: 50 }
const total = {
  ...hourly,
  showTotal: true,
  hourlyPrice: 100,
  numHours: 4,
  subtotal: 400,
  hourlyDiscount: 40,
  hourlyDiscountPercentage: 10,
  processingFee: 36.5,
  total: 396.5,
  isFlatRate: false,
}

test('an hourly price has no total, and fees that come at checkout', () => {
  // `isFlatRate` stays undefined here, so the 500 for food and drinks must not produce a line.
  const price = { ...hourly, hourlyDiscountPercentage: 10, flatRateFAndBAmount: 500 }
  expect(lines(price)).toEqual([
    ['Hourly price', '$45.50'],
    ['8+ hour discount', '10%'],
    ['Cleaning fee', '$50'],
    [expect.stringContaining('checkout'), undefined],
  ])
  expect(getTotalAmountLineItem(price, 'en-US')).toBeUndefined()
})

test('a total lists the amounts that it consists of', () => {
  expect(lines(total)).toEqual([
    ['$100 x 4 hours', '$400'],
    ['8+ hour discount (10%)', '-$40'],
    ['Cleaning fee', '$50'],
    ['Processing fee', '$36.50'],
  ])
  expect(getTotalAmountLineItem(total, 'en-US')?.value).toBe('$396.50')
})

test('a flat rate lists what it includes instead of the hours', () => {
  const flatRate = { ...total, isFlatRate: true, hourlyDiscountPercentage: 0, cleaningFee: 0 }
  const price = { ...flatRate, flatRateBookingSubtotal: 0, flatRateFAndBAmount: 500 }
  // A rental subtotal of 0 still gets a line, while a missing one gets none. That leaves just the
  // processing fee in the last check.
  expect(lines(price).map(([, value]) => value)).toEqual(['$0', '$500', '$36.50'])
  expect(lines(flatRate)).toHaveLength(1)
})
