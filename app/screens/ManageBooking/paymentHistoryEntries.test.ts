import type { PaymentRecord } from 'app/records/bookings/payments'
import { formatAndSortHistory, getCreditsRefund } from './paymentHistoryEntries'

test('payments are listed by day, whatever order they come in', () => {
  const details = { brand: 'visa', last4: '4242', exp_month: 8, exp_year: 2031 }
  const records: PaymentRecord[] = [
    { method: 'stripe-api', details, dts_payment_scheduled: '2031-02-03T12:00:00', amount: 9 },
    { method: 'stripe-api', method_desc: 'Card', date_created: '2030-12-30T12:00:00' },
    { method: 'cv-credit', date_created: '2030-12-30T08:00:00', amount_credited: 4 },
  ]
  const shown = formatAndSortHistory(records).map(({ date, method }) => [date, method])
  expect(shown).toEqual([
    ['Dec 30, 2030', 'Card'],
    ['Dec 30, 2030', 'Corvantia Credits'],
    ['Feb 3, 2031', 'VISA 4242  |  exp. 8/2031'],
  ])
})

test.each([
  [441, 0],
  [617.5, 176.5],
  [900, 300],
])('of a refund of %d, %d returns as credits: cards are refunded first', (refund, credits) => {
  const record = { category: 'booking', obj_state: 'CAPTURED' }
  const records: PaymentRecord[] = [
    { ...record, method: 'stripe-api', amount: 500, amount_refunded: 59 },
    { ...record, method: 'cv-credit', amount: 300 },
    { ...record, method: 'stripe-api', amount: 700, obj_state: 'SCHEDULED' },
  ]
  expect(getCreditsRefund(refund, records)).toBe(credits)
})
