/*
 * Checks the text that `explainChange` gives for a booking before and after its state changed.
 * Each row of the table holds both bookings and the expected pattern, or undefined where no text
 * is due.
 */
import type { BookingBundle } from './bookingBundle'
import { explainChange } from './explainChange'

const terms = (payout: number) => [{ type: 'MASTER', calculations: { host: { payout } } }]

/**
 * Without `pending` the spread adds nothing, so the key `pending_contracts` is absent.
 */
const inState = (obj_state: string, payout: number, pending?: number): BookingBundle => ({
  details: { obj_state, view_as: 'GUEST', host: { name: { first: 'Ann' } } },
  contracts: terms(payout),
  ...(pending && { pending_contracts: terms(pending) }),
})
/**
 * The payout is 100 now and 150 if accepted, so 170 below matches neither version.
 */
const change = inState('GUEST_UPDATE_REQUESTED', 100, 150)

test.each([
  ['an accepted change', change, inState('ACTIVE', 150), /update has been accepted/],
  ['a declined change', change, inState('ACTIVE', 100), /original booking remains/],
  ['a change that was replaced first', change, inState('ACTIVE', 170), /booking is confirmed$/],
  ['a cancelled booking', change, inState('CANCELLED', 100), /Cancelled/],
  ['an accepted request', inState('REQUESTED', 100), inState('ACTIVE', 100), /is confirmed$/],
  ['the same state', change, change, undefined],
])('%s is explained', (_case, previous, booking, expected) => {
  const text = explainChange(previous, booking)
  if (expected) expect(text).toMatch(expected)
  else expect(text).toBeUndefined()
})
