/*
 * Checks short input, spaced digits, a code within a message, and texts without a code.
 */
import { parseCode } from './parseCode'

test.each([
  ['12', '12'],
  ['1234 ', '1234'],
  ['1 2 3 4', '1234'],
  ['Your code is 1234. It expires in 10 minutes.', '1234'],
  ['12345', undefined],
  ['Hello there', undefined],
])('the code in "%s" is %s', (text, code) => {
  expect(parseCode(text)).toBe(code)
})
