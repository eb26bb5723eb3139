/*
 * Checks three parts of booking management without rendering a screen or mounting a store. Slice
 * actions are folded through the real keyed reducer, and the resulting booking is compared as a
 * whole. A table then pairs booking states and bundles with the guest and host actions expected
 * for them. The last test turns a policy id and dates into refund periods counted in days before
 * the start.
 */
import type { BookingBundle } from 'app/records/bookings/bookingBundle'
import { getBookingActions } from './bookingActions'
import {
  clearGuestCancelReason,
  guestCancelQuoteSuccess,
  manageBookingReducer,
  setGuestCancelBookingType,
  initialBooking,
} from './manageBookingSlice'
import { normalizeCancellationPolicy } from './normalizeCancellationPolicy'

const find = (state: ReturnType<typeof manageBookingReducer>, bookingId: string) =>
  state[bookingId] ?? initialBooking
/**
 * The inner call with undefined produces the starting state, then the actions are applied in the
 * order given.
 */
const reduce = (...actions: Parameters<typeof manageBookingReducer>[1][]) =>
  actions.reduce(manageBookingReducer, manageBookingReducer(undefined, { type: '' }))

// Clearing merges only the `guestCancellation` fields, so the quote's contracts, payment changes
// and refund type go back to null while the three other fields survive. Comparing the whole
// booking also catches a leftover field.
test("closing a guest's cancellation keeps only the refund policy and the bonus of the last quote", () => {
  const quote = {
    incentiveCreditEligible: true,
    refundMasterContract: { type: 'MASTER' },
    refundSpaceRentalContract: { type: 'SPACE_RENTAL' },
    guestCancelPaymentChanges: { refund_amount: 5 },
    refundPercentage: '50%',
    cancellationPolicyName: 'Flexible',
  }
  const bookingId = 'a'
  const end = reduce(
    guestCancelQuoteSuccess({ bookingId, quote }),
    setGuestCancelBookingType({ bookingId, type: 'CREDIT_REFUND' }),
    clearGuestCancelReason({ bookingId }),
  )
  const { refundPercentage, cancellationPolicyName, incentiveCreditEligible } = quote
  const kept = { refundPercentage, cancellationPolicyName, incentiveCreditEligible }
  expect(find(end, bookingId)).toEqual({ ...initialBooking, ...kept })
})

const day = (year: number) => {
  const moment = { date: { y: year, m: 1, d: 5 }, time: { h: 9, m: 0 } }
  return { start: moment, end: moment }
}
const split = (split_payment_charge_date: string) => ({
  contracts: [{ type: 'MASTER', split_payment_checkout: true, split_payment_charge_date }],
})
/**
 * The clock is not faked, so 2099 stands for a date still to come and 2020 for one that has
 * passed.
 */
const active: BookingBundle = {
  details: { schedule: [day(2099)], listing: { country: 'US' } },
  can_guest_update: true,
  can_host_update: true,
  ...split('2099-01-01'),
}
/**
 * The past day comes second, so a check of the first schedule entry alone would still take this
 * booking as upcoming.
 */
const begun = { ...active, details: { ...active.details, schedule: [day(2099), day(2020)] } }
const cancelledBy = (cancelled_by: 'HOST' | 'GUEST') => ({ details: { cancelled_by } })
const none = { hasPendingReview: false, owesReview: false }
const ofAnother = { hasPendingReview: true, owesReview: false }
const own = { hasPendingReview: true, owesReview: true }

// The last two columns are the guest's and host's actions joined by spaces, so order counts. An
// empty string means an empty list, whereas undefined means the state has no entry.
test.each<[string, BookingBundle, typeof none, string | undefined, string | undefined]>([
  [
    'ACTIVE',
    active,
    none,
    'UpdateBooking ManagePayments CancelBooking Receipt Referral',
    'Receipt CancelBooking CustomOffer',
  ],
  ['ACTIVE', begun, ofAnother, 'ManagePayments CancelBooking Receipt', 'Receipt CancelBooking'],
  ['ACTIVE', split('2020-01-01'), none, 'CancelBooking Receipt', 'Receipt CancelBooking'],
  ['EXECUTED', active, own, 'LeaveReview Receipt ContactSupport', 'Receipt'],
  ['EXECUTED', active, ofAnother, 'Receipt Referral', 'Receipt'],
  ['CANCELLED', cancelledBy('HOST'), none, 'Receipt ContactSupport', 'ContactSupport'],
  [
    'CANCELLED',
    cancelledBy('GUEST'),
    none,
    'CancellationDetails Receipt ContactSupport',
    'CancellationDetails ContactSupport',
  ],
  ['OFFER_EXPIRED', {}, none, '', 'InviteToBook'],
  ['hostCanceled', {}, none, undefined, undefined],
])('%s offers the right actions: %#', (state, booking, reviews, guest, host) => {
  const { guestActions, hostActions } = getBookingActions(booking, reviews)
  expect(guestActions[state]?.().join(' ')).toBe(guest)
  expect(hostActions[state]?.().join(' ')).toBe(host)
})

test('a cancellation policy becomes periods before the start', () => {
  const start = '2030-01-10T12:00:00Z'
  const policy = { id: 'std_30_d', dts_half_refund: '2030-01-03T12:00:00Z' }
  // January 3 to January 10 is 7 days, which ends the half refund and begins no refund. `toEqual`
  // treats an undefined `date` like a missing one.
  expect(normalizeCancellationPolicy(policy, start, 'Europe/Paris')).toEqual({
    fullRefund: { date: undefined, daysTo: 30 },
    halfRefund: { date: new Date('2030-01-03T12:00:00Z'), daysFrom: 30, daysTo: 7 },
    noRefund: { date: new Date('2030-01-03T12:00:00Z'), daysFrom: 7 },
    timezone: 'Europe/Paris',
  })
  const veryFlexible = normalizeCancellationPolicy({ id: 'very_flexible' }, start)
  expect(veryFlexible).not.toHaveProperty('halfRefund')
  expect(normalizeCancellationPolicy({ id: 'other' }, start)).toBeNull()
})
