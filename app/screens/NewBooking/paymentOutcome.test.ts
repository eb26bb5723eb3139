import { isIn } from 'app/records/bookings/bookingPredicates'
import { decidePayment, type BankAnswer } from './paymentOutcome'

test.each<[BankAnswer, string | undefined, ReturnType<typeof decidePayment>]>([
  ['agreed', 'ACTIVE', 'made'],
  // The bank's window was closed, or its answer came late or was lost.
  ['refused', 'ACTIVE', 'made'],
  ['undecided', 'ACTIVE', 'made'],
  // The server may still be storing what is paid for.
  ['agreed', 'SETTLE_BALANCE_REQUIRED', 'made'],
  ['refused', 'SETTLE_BALANCE_REQUIRED', 'refused'],
  ['undecided', 'SETTLE_BALANCE_REQUIRED', 'undecided'],
  // Nothing is pending any more, because the bank has refused the payment or the guest hasn't confirmed it.
  ['agreed', 'NO_AUTH', 'refused'],
  ['agreed', 'GUEST_CLIENT_ACTION_NEEDED', 'refused'],
  ['agreed', 'OFFER_NO_CAPTURE', 'refused'],
  ['agreed', 'HOST_UPDATE_NO_AUTH', 'refused'],
  ['agreed', 'GUEST_UPDATE_NO_AUTH', 'refused'],
  ['agreed', 'GUEST_SETTLE_BALANCE_NO_AUTH', 'refused'],
  // A new booking has this state until it is paid.
  ['undecided', 'NO_AUTH', 'undecided'],
  // The connection is lost.
  ['agreed', undefined, 'undecided'],
  ['refused', undefined, 'undecided'],
  ['undecided', undefined, 'undecided'],
])('if the bank has %s and the booking is %s, the payment is %s', (answer, state, outcome) => {
  const booking = state ? { details: { obj_state: state } } : undefined
  expect(decidePayment(answer, booking, isIn('ACTIVE'))).toBe(outcome)
})
