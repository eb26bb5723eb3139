/*
 * Checks the arithmetic behind the price lines and sums of a booking change, calling the functions
 * directly with small inputs, without a store or server.
 */
import { getAddOnLines, sumAddOnLines } from './addOnLines'
import { getLastPayment, getUpdatePrices } from './reviewPricing'

const addOn = (label: string, unit_cost: number, more = {}) => ({
  meta: { label, unit_cost },
  ...more,
})
/**
 * Charges given without a third item have is_concierge undefined, as with the tax below.
 */
const charged = (...charges: [type: string, amount: number, is_concierge?: boolean][]) => ({
  calculations: {
    add_on_taxes_and_fees: charges.map(([type, amount, is_concierge]) => ({
      type,
      amount,
      is_concierge,
    })),
  },
})

test('add-ons have the prices that they were ordered for, and the charges that the user may see', () => {
  // Two DJs cost 2 × 200 = 400. The cake's custom price of 0 must win over its unit cost of 30, so
  // a zero can't be treated as missing. The van with no units and the included menu get no line.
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
  // 400 + 0 + 12 + 8, where the 8 is the concierge fee that the host doesn't see.
  expect(sumAddOnLines(getAddOnLines(items, master, false))).toBe(420)
})

const parts = { guest: { payment: 900, split_payment: { parts: [500, 400] } } }

test.each([
  ['costs more', { due_now: 40, refund: 25 }, false, { dueNow: 40, totalAmountScheduled: 0 }],
  ['costs less', { due_now: 0, refund: 25 }, false, { dueNow: -25, totalAmountScheduled: 0 }],
  [
    'costs less than a later payment',
    { refund: 25, refund_accounting_for_scheduled_payment: 5 },
    true,
    { dueNow: -5, totalAmountScheduled: 400 },
  ],
])('a change that %s', (_name, update_difference, balance_split_payments, expected) => {
  // In each case the new total of 900 against 925 gives a difference of -25, but the sum due now
  // varies. In the last case only 5 of the refund is due back now, and the second part of the
  // split, 400, stays scheduled.
  const master = { balance_split_payments, calculations: { ...parts, update_difference } }
  const prices = getUpdatePrices({ master }, 925)
  expect(prices).toMatchObject({ newTotal: 900, finalDifference: -25, ...expected })
})

test('the last payment is the first one of the latest day', () => {
  const payments = [
    { date: 'Mar 1, 2027', method: 'Visa' },
    { date: 'Mar 8, 2027', method: 'Discover' },
    { date: 'Mar 8, 2027', method: 'Credits' },
  ]
  // Visa is out because its day is earlier; of the two payments on Mar 8, the first in the list
  // wins. An empty list gives empty texts and doesn't throw.
  expect(getLastPayment(payments)).toEqual({ date: 'Mar 8, 2027', card: 'Discover' })
  expect(getLastPayment([])).toEqual({ date: '', card: '' })
})
