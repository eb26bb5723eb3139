/*
 * Checks the order of three owed reviews for a booking that is absent, first, in the middle or not
 * among them.
 */
import { orderReviews } from './orderReviews'

const owed = ['a', 'b', 'c'].map((id) => ({ _id: id, booking_id: `booking-${id}` }))

test.each([
  ['no booking', undefined, 'abc'],
  ['the first', 'booking-a', 'abc'],
  ['another', 'booking-b', 'bac'],
  ['one that has been reviewed', 'booking-d', ''],
])('the reviews that are asked for by %s', (_case, bookingId, expected) => {
  const ids = orderReviews(owed, bookingId).map(({ _id }) => _id)
  expect(ids.join('')).toBe(expected)
})
