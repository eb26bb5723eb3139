/*
 * Checks `calculateSettlement` against the seeded bookings, without a server state. The first test
 * varies how long before the start a guest cancels, and compares refunded and kept amounts with
 * what was paid. The second varies the time of confirmation to test the grace period.
 */
import { subDays, subHours } from 'date-fns'
import { priceOf } from './bookingPrice'
import { calculateSettlement } from './cancellation'
import { createBookings } from './seed/bookings'

const total = (part: object) => Object.values(part).reduce((sum, amount) => sum + amount, 0)

test('what a cancellation does not refund is kept, to the cent', () => {
  const shares = createBookings().map((booking) =>
    [120, 10, 0.5].map((days) => {
      const { percentage, refundable, kept, price } = calculateSettlement(
        booking,
        'GUEST',
        subDays(booking.start, days),
      )
      const { tax } = priceOf(booking)
      // Compared with `price.paid`, not the full price: a second payment that is still scheduled
      // is neither refunded nor kept.
      expect(total(refundable) + total(kept)).toBeCloseTo(price.paid, 5)
      expect(Math.min(...Object.values(kept))).toBeGreaterThanOrEqual(0)
      // The guest reads "50% taxes".
      expect(Math.abs(refundable.total_tax - (tax * percentage) / 100)).toBeLessThan(0.01)
      return percentage
    }),
  )
  // One row for each booking, one column for each notice period.
  expect(shares.slice(0, 3)).toEqual([
    [100, 100, 0],
    [100, 0, 0],
    [100, 50, 0],
  ])
})

// Only the first row meets both limits: 25 hours is past the 24 after confirmation, and 47 is
// under the 48 before the start.
test.each([
  [23, 49, 100],
  [25, 49, 0],
  [23, 47, 0],
])(
  'cancelling %d hours after the confirmation and %d before the start refunds %d %%',
  (after, before, percentage) => {
    const booking = createBookings().find(({ listing }) => listing.policy === 'std_30_d')!
    const at = subHours(booking.start, before)
    const settled = calculateSettlement(
      { ...booking, confirmedAt: subHours(at, after) },
      'GUEST',
      at,
    )
    expect(settled.percentage).toBe(percentage)
  },
)
