/*
 * Checks what getBookingReceiptView shows to guests and hosts, using plain fixtures instead of a
 * store. The sets of contracts differ in price: 100 for the booking, 120 for the pending change,
 * 110 and 130 for the snapshot's current and previous ones. An expected total therefore tells
 * which set was read. The table covers totals and visible sections by side and state, and the
 * tests after it cover the last payout item, the amounts of a change and the guest's list of
 * payments.
 */
import type { BookingBundle } from 'app/records/bookings/bookingBundle'
import type { BookingContract } from 'app/records/bookings/bookingContract'
import type { PaymentRecord } from 'app/records/bookings/payments'
import { getBookingReceiptView } from './bookingReceiptView'

/** Contracts that are recognised by their price. The host earns a tenth less. */
const priced = (payment: number, more: BookingContract = {}): BookingContract[] => [
  {
    type: 'MASTER',
    calculations: {
      tenant: { summary: { me: { customer: { payment, split_payment: { parts: [60, 40] } } } } },
      host: { payout: payment * 0.9 },
      update_difference: { payout: -18 },
    },
    ...more,
  },
  {
    type: 'SPACE_RENTAL',
    meta: { risk: { host_social_events_policy_agreement_required: payment === 120 } },
  },
]
/**
 * The host's payouts for these are 99 and 117, so the rows for a host can be told apart as well.
 */
const snapshot = {
  contracts: priced(110),
  previous: priced(130),
  delta: { guest: { payment: 65 } },
}

const paid = { category: 'booking', obj_state: 'CAPTURED', date_created: '2030-01-05T12:00:00' }

/**
 * `more` is merged only into the MASTER contract of the booking. The pending one keeps its own
 * charge date, February 2, whatever a test passes.
 */
function view(
  side: 'GUEST' | 'HOST',
  obj_state: string,
  showUpdateRequest = false,
  more = {},
  payments: PaymentRecord[] = [paid],
) {
  const booking: BookingBundle = {
    details: { view_as: side, obj_state, booking_id: 'b' },
    contracts: priced(100, { invoice_id: 'INV-1', ...more }),
    pending_contracts: priced(120, { split_payment_charge_date: '2030-02-02T12:00:00' }),
  }
  // The user id has to equal the key `me` in the tenant summary of `priced`, where the guest's
  // payment is stored.
  const source = { booking, snapshot, payments, userId: 'me', isFSV: false, locale: 'en-US' }
  return getBookingReceiptView(source, showUpdateRequest)
}

/**
 * The order of these keys is the order of the names in the expected strings, so a flag inserted
 * here also has to be inserted at that place in the rows.
 */
const flags = {
  showConfirmButtons: 'confirm',
  requireSocialEventPolicyAgreement: 'policy',
  showSubtitle: 'ids',
  showPayoutDiff: 'payout change',
  showHostUpdatedMessage: 'note',
  showHostRules: 'rules',
  showPaymentHistory: 'payments',
} as const

// The boolean is `showUpdateRequest`. For a guest's change it moves the host from 99 (110 less a
// tenth) to 108 (120 less a tenth). An offer stays at 110 even under review, because it doesn't
// use the pending contracts. The policy shows up for REQUESTED too, since the requirement is read
// from the contracts priced at 120.
test.each<[side: 'GUEST' | 'HOST', state: string, review: boolean, total: number, shown: string]>([
  ['HOST', 'REQUESTED', false, 90, 'confirm, policy, ids'],
  ['HOST', 'GUEST_UPDATE_REQUESTED', true, 108, 'confirm, policy, payout change'],
  ['HOST', 'GUEST_UPDATE_REQUESTED', false, 99, 'ids'],
  ['HOST', 'HOST_UPDATE_REQUESTED', false, 99, 'ids'],
  ['HOST', 'ACTIVE', false, 90, 'ids'],
  ['GUEST', 'ACTIVE', false, 100, 'ids, payments'],
  ['GUEST', 'CANCELLED', false, 65, 'ids, payments'],
  ['GUEST', 'WITHDRAWN', false, 0, 'ids, payments'],
  ['GUEST', 'GUEST_UPDATE_REQUESTED', true, 120, 'payments'],
  ['GUEST', 'GUEST_UPDATE_REQUESTED', false, 110, 'ids, payments'],
  ['GUEST', 'HOST_UPDATE_REQUESTED', true, 120, 'confirm, note, payments'],
  ['GUEST', 'OFFER_SUBMITTED', true, 110, 'confirm, note, rules'],
])('%s sees %s (under review: %s) for %s with %s', (side, state, review, total, shown) => {
  const seen = view(side, state, review)
  expect(seen.payoutTotal).toBe(total)
  // False flags become empty arrays and vanish, so one section too many or too few changes the
  // joined string.
  const names = Object.entries(flags).flatMap(([flag, name]) =>
    seen[flag as keyof typeof flags] ? [name] : [],
  )
  expect(names.join(', ')).toBe(shown)
})

test('a guest sees how a booking ended, and the current total beside that of a change', () => {
  const lastOf = ({ payoutItems }: ReturnType<typeof view>) => payoutItems.at(-1)
  expect(lastOf(view('GUEST', 'WITHDRAWN'))).toMatchObject({ label: 'Withdrawn', price: -100 })
  expect(lastOf(view('GUEST', 'CANCELLED'))).toMatchObject({ label: 'Cancelled', price: -65 })
  // The receipt itself totals 120 here. The 100 of the booking's own contracts follows as the last
  // item, for comparison.
  const change = view('GUEST', 'HOST_UPDATE_REQUESTED', true)
  expect(lastOf(change)).toMatchObject({ label: 'Current total', price: 100 })
  expect(change.additionalPaymentInfo).toMatchObject({ label: 'Additional Payment', price: 65 })
  expect(change.total).toBe(65)
  // The contract holds -18 where the host gains: the payout rises from 90 to 108, and the view
  // turns the sign around.
  expect(view('HOST', 'GUEST_UPDATE_REQUESTED', true).payoutDiff).toBe(18)
})

test('a split payment shows both parts with their status, and the payments and refunds for changes', () => {
  const split = { split_payment_checkout: true, split_payment_charge_date: '2030-02-05T12:00:00' }
  // Labels may contain line breaks or repeated spaces, so whitespace is collapsed before
  // comparing.
  const formatItems = ({ paymentItems }: ReturnType<typeof view>) =>
    paymentItems.map(({ label, price }) => `${label.replace(/\s+/g, ' ')} ${price}`)
  // Passing undefined for the payments selects the default of `view`, a single captured payment
  // without an amount.
  const read = (payments?: PaymentRecord[], side: 'GUEST' | 'HOST' = 'GUEST') =>
    formatItems(view(side, 'ACTIVE', false, split, payments))
  // As that payment has no amount, the 60 and 40 come from the parts in the contract.
  expect(read()).toEqual([
    'First payment Paid: Jan 5, 2030 60',
    'Second payment Scheduled: Feb 5, 2030 40',
  ])
  expect(read(undefined, 'HOST')).toEqual([])
  // A cheaper change by the host reduces the second payment, which is due earlier if the booking is.
  const scheduled = { ...paid, obj_state: 'SCHEDULED', amount: 55 }
  // The date is February 2 from the pending contract, not February 5 from the booking, and the 40
  // of the new contract is set against the 55 that was scheduled.
  const review = view('GUEST', 'HOST_UPDATE_REQUESTED', true, split, [paid, scheduled])
  expect(formatItems(review)[1]).toBe('Second payment Scheduled: Feb 2, 2030 Instead of $55.00 40')

  const later = { ...paid, date_created: '2030-01-09T12:00:00' }
  // Both original parts come with amounts of their own, 55 and 50, which have to win over the 60
  // and 40 of the contract. The later credits and card payment are listed after them.
  const changed = [
    { ...paid, amount: 55 },
    { ...later, method: 'cv-credit', amount: 20 },
    { ...later, method: 'stripe-api', amount: 9 },
    {
      ...paid,
      obj_state: 'SCHEDULED',
      dts_payment_scheduled: '2030-02-05T12:00:00',
      amount: 50,
    },
  ]
  const parts = [
    'First payment Paid: Jan 5, 2030 55',
    'Second payment Scheduled: Feb 5, 2030 50',
    'Corvantia Credits Paid: Jan 9, 2030 20',
    'Additional payment Paid: Jan 9, 2030 9',
  ]
  expect(read(changed)).toEqual(parts)
  // Four payments with 2 refunded on each add up to the single refund line of 8.
  const cheaper = changed.map((payment) => ({ ...payment, amount_refunded: 2 }))
  expect(read(cheaper)).toEqual([...parts, 'Refund 8'])

  // Other servers may list the credits first, and have a scheduled date for each payment or for none.
  const [first, credits, more, second] = changed
  // The spread comes last, so the second payment keeps its own scheduled date and the others fall
  // back to the day they were created.
  const dated = [credits, first, second, more].map((payment) => ({
    dts_payment_scheduled: payment.date_created,
    ...payment,
  }))
  expect(read(dated)).toEqual(parts)
  // If the host accepts on the last day, both parts are paid on that day.
  const evening = { ...second, obj_state: 'CAPTURED', dts_payment_scheduled: '2030-01-05T20:00:00' }
  expect(read([first, evening])[1]).toMatch(/^Second payment Paid/)
  // Without amounts the later payments can't be listed, and the two parts return to the contract's
  // 60 and 40.
  expect(read(changed.map((payment) => ({ ...payment, amount: undefined })))).toEqual([
    'First payment Paid: Jan 5, 2030 60',
    'Second payment Scheduled: Feb 5, 2030 40',
  ])
  const undated = { ...second, dts_payment_scheduled: undefined }
  // The SCHEDULED state is enough to recognise the second part when it has no date.
  expect(read([first, undated, credits, more])).toEqual(parts)
  // Once that payment is captured as well, nothing marks it as the second part, and the list is
  // expected to be empty.
  expect(read([first, { ...undated, obj_state: 'CAPTURED' }, credits, more])).toEqual([])
})
