import type { PaymentRecord } from 'app/records/bookings/payments'
import { formatAndSortHistory } from './paymentHistoryEntries'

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
