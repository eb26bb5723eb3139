/*
 * Checks the titles, subtitles and short labels that each side of a booking sees. Each case
 * overrides a few of the shared `facts` and passes them to `bookingTexts`, which picks keys by
 * state, side and who cancelled. The last test goes through the states themselves, so that a new
 * one can't be left without a title.
 */
import { BookingStatus } from 'app/records/bookings/bookingStates'
import { bookingTexts, mustUseWeb } from './bookingTexts'
import { decodeBookingState } from './decodeBookingState'

const facts = {
  state: 'ACTIVE',
  isGuest: true,
  isInstantBooking: false,
  reviewPending: false,
  balanceText: '£120.50',
  otherName: 'Ann',
}

test.each([
  [{ state: 'CANCELLED', cancelledBy: 'HOST' as const }, /Ann/, /refund/],
  [{ state: 'CANCELLED', cancelledBy: 'GUEST' as const }, /[Yy]ou cancel/, /support/i],
  // By the marketplace.
  [{ state: 'CANCELLED' }, 'Cancelled', /support/i],
  [{ state: 'EXECUTED' }, 'Your booking with Ann is complete', ''],
  [{ state: 'EXECUTED', reviewPending: true }, /Ann/, /Ann/],
  [{ state: 'SETTLE_BALANCE_REQUIRED' }, 'You have an outstanding balance', /of £120.50 for/],
  [{ state: 'SETTLE_BALANCE_REQUIRED', balanceText: '' }, 'You have an outstanding balance', ''],
  [{ state: 'HOST_UPDATE_REQUESTED' }, 'Ann requested to update this booking', /7 days/],
  [
    { isGuest: false, state: 'CANCELLED', cancelledBy: 'HOST' as const },
    "You cancelled Ann's booking",
    /penalties to your account/,
  ],
  [
    { isGuest: false, state: 'CANCELLED', cancelledBy: 'HOST' as const, isInstantBooking: true },
    "You cancelled Ann's booking",
    /will review this cancellation/,
  ],
  [{ isGuest: false, state: 'INQUIRED' }, 'Ann inquired about your space', ''],
])('the texts for %j', (difference, title, subtitle) => {
  const texts = bookingTexts({ ...facts, ...difference })
  expect(texts?.title).toMatch(title)
  // An empty string needs `toBe`: `toMatch('')` would accept any subtitle, since every string
  // contains the empty one.
  if (subtitle === '') expect(texts?.subtitle).toBe('')
  else expect(texts?.subtitle).toMatch(subtitle)
})

test('only the guest is told to do something about the card', () => {
  // Gives the guest's label first, then the host's.
  const labels = (state: string) =>
    (['GUEST', 'HOST'] as const).map((side) => decodeBookingState(state, side).bookingState)
  expect(labels('NO_AUTH')).toEqual(['Fix Credit Card', 'Payment Pending'])
  expect(labels('GUEST_CLIENT_ACTION_NEEDED')).toEqual(['Authorize Payment', 'Payment Pending'])
  expect(labels('SETTLE_BALANCE_REQUIRED')).toEqual(Array(2).fill('Outstanding Balance'))
})

// Only the guest is checked, because `guestReview` has no texts for a host. The app's own states
// pass through `toStatus` unchanged, so they can be given directly as `state`.
test('every state with screens of its own has texts for the guest', () => {
  const missing = Object.values(BookingStatus).filter(
    (state) => !bookingTexts({ ...facts, state })?.title,
  )
  expect(missing).toEqual([])
  // `NO_AUTH` has a label but no screens, so it belongs to the web, like an unknown or empty
  // state.
  expect(['ACTIVE', 'NO_AUTH', 'SOMETHING_NEW', ''].map(mustUseWeb)).toEqual([
    false,
    true,
    true,
    true,
  ])
})
