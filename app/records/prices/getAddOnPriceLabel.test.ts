/*
 * Checks how add-on prices are worded: the label with a count of one, a price replaced for the
 * same unit, and the total of several add-ons.
 */
import { getAddOnPriceLabel, formatAddOnsTotal, withPrice } from './getAddOnPriceLabel'

// Without a slash the text is returned unchanged, and a missing price gives an empty label.
test.each([
  ['$25/person', 'per_person', '$25 / 1 person'],
  ['$25 / hour', 'per_hour', '$25 / 1 hour'],
  ['$180 flat fee', 'flat_fee', '$180 flat fee'],
  [null, undefined, ''],
])('the price %s of an add-on', (costDisplay, costBasis, label) => {
  expect(getAddOnPriceLabel({ costDisplay, costBasis })).toBe(label)
})

test.each([
  ['per_person', '$12.50 / person'],
  ['flat_fee', '$12.50 flat fee'],
  [undefined, '$12.50'],
])('another price for the unit %s', (costBasis, costDisplay) => {
  // Both the number and its text start at 95, so a stale one would show.
  const addOn = { unitCost: 95, costDisplay: '$95', costBasis, currencyType: 'USD' }
  expect(withPrice(addOn, 12.5)).toEqual({ ...addOn, unitCost: 12.5, costDisplay })
})

const chosen = (unitCost: number, count: number) => ({ unitCost, count, currencyType: 'USD' })

// 0.1 * 3 is slightly more than 0.3 in floating point, yet must read $0.30.
test.each([
  [[chosen(50, 2), chosen(25, 1)], '$125'],
  [[chosen(0.1, 3)], '$0.30'],
  [[chosen(19.99, 3)], '$59.97'],
])('the total of add-ons is exact', (addOns, total) => {
  expect(formatAddOnsTotal(addOns)).toBe(total)
})
