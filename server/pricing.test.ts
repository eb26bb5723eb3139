/*
 * Checks the price calculation with amounts worked out by hand, and by comparing prices that have
 * to agree. The cases share one space in a country with sales tax and override only what they are
 * about.
 */
import { priceBooking, type Terms } from './pricing'

const space = {
  hourly: 50,
  cleaning: 50,
  dayDiscount: 10,
  isFlatRate: false,
  isFullService: false,
  tiers: [
    { min: 1, max: 20, value: 0 },
    { min: 21, max: 40, value: 12.5 },
  ],
  metro: { country: 'US', title: 'Austin, TX' },
}

type Amounts = Partial<ReturnType<typeof priceBooking>>

// For the day, 400 - 40 + 50 cleaning makes 410; 15% of that is 61.50 and 8.5% is 34.85, together
// 506.35. Splitting adds 2%, 10.13, and halves 516.48.
test.each<[string, Terms, Amounts]>([
  ['a day', { hours: 8 }, { subtotal: 400, discount: 40, fee: 61.5, tax: 34.85, payment: 506.35 }],
  ['an hour', { hours: 1 }, { subtotal: 50, discount: 0, fee: 15, tax: 8.5, payment: 123.5 }],
  ['an hour before taxes', { hours: 1, withoutSalesTax: true }, { tax: 0, payment: 115 }],
  ['a big group', { hours: 1, guests: 30 }, { rate: 62.5, subtotal: 62.5, fee: 16.88 }],
  [
    'add-ons',
    { hours: 1, addOns: [{ cost: 0.1, count: 3, charges: 20 }] },
    { addOns: 20.3, addOnsWithTax: 22.03, fee: 18.05 },
  ],
  ['a bill to Ontario', { hours: 1, billing: { country: 'CA', state: 'ON' } }, { fee: 16.95 }],
  [
    'two payments',
    { hours: 8 },
    { canSplit: true, splitFee: 10.13, firstPart: 258.24, secondPart: 258.24 },
  ],
])('the price of %s', (_name, terms, amounts) => {
  // Compares only the amounts listed in a case.
  expect(priceBooking(space, terms)).toMatchObject(amounts)
})

test.each([
  ['London', 'GB', { country: 'GB' }],
  ['Toronto, ON', 'CA', { country: 'CA', state: 'ON' }],
])('the first price in %s is the one that a guest from there pays', (title, country, billing) => {
  const there = { ...space, metro: { title, country } }
  const price = priceBooking(there, { hours: 1, billing })
  expect(priceBooking(there, { hours: 1 })).toEqual(price)
  // Without this, two prices that both lack the tax on the fee would pass. Ontario's 13% makes it
  // 16.95.
  expect(price.fee).toBeGreaterThan(15)
})

const full = { isFlatRate: true, isFullService: true }

test.each([
  ['by the hour', space],
  ['with a flat rate', { ...space, ...full }],
])('an offer of the same terms for a space %s costs the same', (_name, offered) => {
  const terms = { hours: 4, addOns: [{ cost: 65, count: 4 }] }
  const price = priceBooking(offered, terms)
  const { subtotal, cleaning, menu, gratuity, gratuityRate } = price
  // By the hour nothing is served, so the gratuity is 0 although the rate is 20%. Passing 20 on
  // would charge it on the rental and add-ons of the offer.
  const gratuityPercent = gratuity ? gratuityRate * 100 : 0
  const agreed = { subtotal, cleaning, menu, gratuityPercent }
  expect(priceBooking(offered, { ...terms, agreed }).payment).toBe(price.payment)
})

test('a flat rate adds the same amount for the menu, and gratuity on it; paying in two parts is free', () => {
  // `full` comes last to replace the flags of `space`.
  const flat = { ...space, cleaning: 0, dayDiscount: 0, ...full }
  expect(priceBooking(flat, { hours: 4, withoutSalesTax: true })).toMatchObject({
    subtotal: 200,
    menu: 200,
    gratuity: 40,
    fee: 60,
    payment: 500,
    firstPart: 250,
    secondPart: 250,
  })
})
