import { getAddOnLines, getAddOnsTotal } from './addOnLines'
import { turnWheel } from './turnWheel'

const house = { isFSV: false, fsvMinimumHours: 0, isGuest: true }
const restaurant = { isFSV: true, fsvMinimumHours: 3, isGuest: true }

test.each([
  ['an earlier start keeps the end', 'start', 10, house, [10, 18]],
  ['a start behind the end takes an hour', 'start', 20, house, [20, 22]],
  ['full service takes its minimum', 'start', 13, restaurant, [13, 19]],
  ['a guest keeps the end of full service', 'end', 30, restaurant, [12, 18]],
  ['a host may move it', 'end', 30, { ...restaurant, isGuest: false }, [12, 30]],
  ['an end before the start takes it along', 'end', 12, house, [11, 12]],
] as const)('%s', (_name, side, index, rules, [startIndex, endIndex]) => {
  const wheels = { startIndex: 12, endIndex: 18 }
  expect(turnWheel(side, index, wheels, rules)).toEqual({ startIndex, endIndex })
})

const addOn = (label: string, unit_cost: number, more = {}) => ({
  meta: { label, unit_cost },
  ...more,
})
const charged = (...charges: [type: string, amount: number, is_concierge?: boolean][]) => ({
  calculations: {
    add_on_taxes_and_fees: charges.map(([type, amount, is_concierge]) => ({
      type,
      amount,
      is_concierge,
    })),
  },
})

test('add-ons are priced by what they were ordered for, with the charges that one may see', () => {
  const items = [
    addOn('DJ', 200, { units: 2 }),
    addOn('Cake', 30, { custom_price: 0 }),
    addOn('Van', 90, { units: 0 }),
    { meta: { label: 'Menu', unit_cost: 50, type: 'included' } },
  ]
  const master = charged(['tax', 12], ['fee', 8, true])
  const read = (isHost: boolean) =>
    getAddOnLines(items, master, isHost).map(({ label, price }) => [label, price])
  const seen = [
    ['DJ (x2)', 400],
    ['Cake (x1)', 0],
    ['Taxes', 12],
  ]
  expect(read(true)).toEqual(seen)
  expect(read(false)).toEqual([...seen, ['Fees', 8]])
  expect(getAddOnsTotal(getAddOnLines(items, master, false))).toBe(420)
})
