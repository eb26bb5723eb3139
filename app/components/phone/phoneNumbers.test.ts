import { formatPhoneNumber, hidePhoneNumber, parsePhoneEdit, toInternational } from './phoneNumbers'

test.each([
  ['a digit is added', '(415) 5', '(415)', { number: '4155' }],
  ['a bracket is deleted', '(415', '(415)', { number: '41' }],
  ['all is deleted', '', '4', { number: '' }],
  [
    'a phone fills in the whole number',
    '+33612345678',
    '',
    { number: '0612345678', country: 'FR' },
  ],
])('an edit in which %s', (_, text, shown, result) => {
  expect(parsePhoneEdit(text, shown)).toEqual(result)
})

test.each([
  ['4155550123', 'US', '(415) 555-0123', '+14155550123'],
  ['612345678', 'FR', '06 12 34 56 78', '+33612345678'],
  ['0612345678', 'FR', '06 12 34 56 78', '+33612345678'],
  ['', 'US', '', ''],
])('%s in %s reads %s', (number, country, shown, international) => {
  expect(formatPhoneNumber(number, country)).toBe(shown)
  expect(toInternational(number, country)).toBe(international)
})

test.each([
  ['+1 415-555-0123', '+• •••-•••-0123'],
  ['4155550123', '••••••0123'],
  ['06 12 34 56 78', '06 12 34 56 78'],
  [undefined, ''],
])('%s is hidden as %s', (number, hidden) => {
  expect(hidePhoneNumber(number)).toBe(hidden)
})
