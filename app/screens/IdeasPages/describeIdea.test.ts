/*
 * Checks the short guest name for a single-letter, a longer and an empty last name.
 */
import { getShortGuestName } from './describeIdea'

test.each([
  ['R', 'Priya\u00a0R.'],
  ['Ra', 'Priya Ra.'],
  ['', 'Priya'],
])('a last name shortened to "%s" has one full stop at most', (last_name, name) => {
  expect(getShortGuestName({ guest_name: { first_name: 'Priya', last_name } })).toBe(name)
})
