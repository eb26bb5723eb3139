import { combineReducers, configureStore } from '@reduxjs/toolkit'
import type { BookingBundle } from 'app/records/bookings/bookingBundle'
import { getActiveBookingSuccess } from 'app/records/bookings/bookingsSlice'
import { bookingsReducers } from 'app/screens/Bookings/bookingsState'
import type { RootState } from 'app/session/rootState'
import { getBookingActions } from './bookingActions'
import {
  selectContractSnapshot,
  selectCreditOnlyRefund,
  selectOutstandingBalance,
  selectPaymentHistory,
} from './manageBookingSelectors'
import {
  changeGuestCancelMessage,
  changeGuestCancelReasonText,
  changeHostCancelReasonText,
  changeWithdrawReasonText,
  clearGuestCancelReason,
  getContractSnapshotSuccess,
  getOutstandingBalanceSuccess,
  getPaymentHistorySuccess,
  guestCancelQuoteSuccess,
  manageBookingReducer,
  setGuestCancelBookingType,
} from './manageBookingSlice'
import { manageBookingReducers } from './manageBookingState'
import { normalizeCancellationPolicy } from './normalizeCancellationPolicy'

test('what is held of one booking never shows under another', () => {
  const reducer = combineReducers({ ...manageBookingReducers, ...bookingsReducers })
  const { dispatch, getState } = configureStore({ reducer })
  const open = (booking_id: string) =>
    dispatch(getActiveBookingSuccess({ data: { details: { booking_id } }, message: '' }))
  const shown = () => {
    const state = getState() as unknown as RootState
    return [
      selectContractSnapshot(state),
      selectCreditOnlyRefund(state),
      selectPaymentHistory(state),
      selectOutstandingBalance(state),
    ]
  }
  const start = shown()
  const snapshot = { contracts: [{ type: 'MASTER' }] }
  const payments = [{ amount: 5 }]
  const answer = { refundPercentage: '50%', cancellationPolicyName: '', creditOnlyRefund: true }

  dispatch(getContractSnapshotSuccess({ data: snapshot, ...answer }, 'a'))
  dispatch(getPaymentHistorySuccess(payments, 'a'))
  dispatch(getOutstandingBalanceSuccess({ outstanding_balance: 7 }, 'a'))
  expect(shown()).toEqual([snapshot, true, payments, 7])
  open('a')
  expect(shown()).toEqual([snapshot, true, payments, 7])
  open('b')
  expect(shown()).toEqual(start)
  dispatch(getPaymentHistorySuccess(null, 'b'))
  expect(shown()).toEqual(start)
  dispatch(getOutstandingBalanceSuccess({ outstanding_balance: 3 }, undefined))
  expect(selectOutstandingBalance(getState() as unknown as RootState)).toBe(3)
})

test.each([
  ['withdrawReasonText', changeWithdrawReasonText, '   ', ' a'],
  ['hostCancelReasonText', changeHostCancelReasonText, '  hi  ', 'hello'],
  ['guestCancelReasonText', changeGuestCancelReasonText, 'hello ', 'hello!'],
  ['guestCancelMessage', changeGuestCancelMessage, 'hello ', 'hello!'],
] as const)('%s counts without the blanks around it', (field, change, short, enough) => {
  expect(manageBookingReducer(undefined, change(short))[field]).toEqual({
    value: short,
    isValid: false,
  })
  expect(manageBookingReducer(undefined, change(enough))[field].isValid).toBe(true)
})

test("the end of a guest's cancellation keeps only what the last quote says of the refund", () => {
  const quote = {
    incentiveCreditEligible: true,
    refundMasterContract: { type: 'MASTER' },
    refundSpaceRentalContract: { type: 'SPACE_RENTAL' },
    guestCancelPaymentChanges: { refund_amount: 5 },
    refundPercentage: '50%',
    cancellationPolicyName: 'Flexible',
  }
  const start = manageBookingReducer(undefined, { type: '' })
  const actions = [
    guestCancelQuoteSuccess(quote),
    setGuestCancelBookingType('CREDIT_REFUND'),
    changeGuestCancelMessage('So sorry'),
    clearGuestCancelReason(),
  ]
  const { refundPercentage, cancellationPolicyName, incentiveCreditEligible } = quote
  const kept = { refundPercentage, cancellationPolicyName, incentiveCreditEligible }
  expect(actions.reduce(manageBookingReducer, start)).toEqual({ ...start, ...kept })
})

const day = (year: number) => {
  const moment = { date: { y: year, m: 1, d: 5 }, time: { h: 9, m: 0 } }
  return { start: moment, end: moment }
}
const split = (split_payment_charge_date: string) => ({
  contracts: [{ type: 'MASTER', split_payment_checkout: true, split_payment_charge_date }],
})
const active: BookingBundle = {
  details: { schedule: [day(2099)], listing: { country: 'US' } },
  can_guest_update: true,
  can_host_update: true,
  ...split('2099-01-01'),
}
const begun = { ...active, details: { ...active.details, schedule: [day(2099), day(2020)] } }
const cancelledBy = (cancelled_by: 'HOST' | 'GUEST') => ({ details: { cancelled_by } })
const review = ['Pending Reviews']

test.each<[string, BookingBundle, string[] | null, string | undefined, string | undefined]>([
  [
    'ACTIVE',
    active,
    [],
    'UpdateBooking ManagePayments CancelBooking Receipt Referral',
    'Receipt CancelBooking CustomOffer',
  ],
  ['ACTIVE', begun, review, 'ManagePayments CancelBooking Receipt', 'Receipt CancelBooking'],
  ['ACTIVE', split('2020-01-01'), null, 'CancelBooking Receipt', 'Receipt CancelBooking'],
  ['EXECUTED', active, review, 'LeaveReview Receipt ContactSupport', 'Receipt'],
  ['EXECUTED', active, ['Phone'], 'Receipt Referral', 'Receipt'],
  ['CANCELLED', cancelledBy('HOST'), null, 'Receipt ContactSupport', 'ContactSupport'],
  [
    'CANCELLED',
    cancelledBy('GUEST'),
    null,
    'CancellationDetails Receipt ContactSupport',
    'CancellationDetails ContactSupport',
  ],
  ['OFFER_EXPIRED', {}, null, '', 'InviteToBook'],
  ['hostCanceled', {}, null, undefined, undefined],
])('%s offers the right actions: %#', (state, booking, problems, guest, host) => {
  const { guestActions, hostActions } = getBookingActions(booking, problems)
  expect(guestActions[state]?.().join(' ')).toBe(guest)
  expect(hostActions[state]?.().join(' ')).toBe(host)
})

test('a cancellation policy becomes periods before the start', () => {
  const start = '2030-01-10T12:00:00Z'
  const policy = { id: 'std_30_d', dts_half_refund: '2030-01-03T12:00:00Z' }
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
