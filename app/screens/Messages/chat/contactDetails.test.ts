import { doesContainEmail, doesContainPhoneNumber } from './contactDetails'

test.each([
  ['Write to maya@example.com please', '', true],
  ['Meet me @ noon', '', false],
  ['Write to maya@example.com please', 'at example', false],
  ['maya at example', 'at example', true],
  // The app's own pattern is the fallback for an invalid one.
  ['maya@example.com', '(', true],
])('finds an e-mail address in %p with the pattern %p: %p', (text, pattern, isFound) => {
  expect(doesContainEmail(text, pattern)).toBe(isFound)
})

test.each([
  ['Call (415) 555-2671', true],
  ['Call 020 7946 0958 in London', true],
  ['Ruf an: 030 901820', true],
  ['We are 24 people from 10:30 to 18:00', false],
  ['', false],
])('finds a telephone number in %p: %p', (text, isFound) => {
  expect(doesContainPhoneNumber(text)).toBe(isFound)
})
