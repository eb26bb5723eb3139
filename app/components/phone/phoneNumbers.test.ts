import { getCountries, getCountryCallingCode, getExampleNumber } from 'libphonenumber-js'
import examples from 'libphonenumber-js/examples.mobile.json'
import {
  formatPhoneNumber,
  hidePhoneNumber,
  parsePhoneEdit,
  toInternational,
  toNational,
} from './phoneNumbers'

test.each([
  ['a digit is added', '(415) 5', '415', { number: '4155' }],
  ['a bracket is deleted', '(415', '415', { number: '41' }],
  ['all is deleted', '', '4', { number: '' }],
  [
    'a phone fills in the whole number',
    '+33612345678',
    '',
    { number: '0612345678', country: 'FR' },
  ],
  ['the same number is filled in', '415-555-0123', '4155550123', { number: '4155550123' }],
  ['an international number is begun', '+49 15', '+491', { number: '+4915' }],
])('an edit in which %s', (_, text, previous, result) => {
  expect(parsePhoneEdit(text, previous, 'US')).toEqual(result)
})

function edit(field: { number: string; country: string }, added: string) {
  const shown = formatPhoneNumber(field.number, field.country)
  return { ...field, ...parsePhoneEdit(shown + added, field.number, field.country) }
}

test.each([
  ['+4915123456789', 'DE', 'DE +4915123456789'],
  ['+4915123456789', 'US', 'DE +4915123456789'],
  ['0033612345678', 'DE', 'FR +33612345678'],
  ['01133612345678', 'US', 'FR +33612345678'],
  ['+14165550123', 'US', 'CA +14165550123'],
  ['+5491123456789', 'FR', 'AR +5491123456789'],
  // An own number that begins like a calling code.
  ['3312345678', 'US', 'US +13312345678'],
  // One in Leer, whose area code is 491.
  ['49112345678', 'DE', 'DE +4949112345678'],
  // The first seven digits are a local number, too.
  ['4413701234', 'BM', 'BM +14413701234'],
  // The first ten digits are a number, too.
  ['87710009998', 'KZ', 'KZ +77710009998'],
])('%s, typed or pasted with %s chosen, is %s', (text, chosen, result) => {
  const empty = { number: '', country: chosen }
  // Phones put invisible characters around a number that is copied from the contacts.
  for (const { number, country } of [
    [...text].reduce(edit, empty),
    edit(empty, `\u202a${text}\u202c`),
  ]) {
    expect(`${country} ${toInternational(number, country)}`).toBe(result)
  }
})

const countDigits = (text: string) => text.replace(/\D/g, '').length

test.each([
  ['15123456789', 'DE'],
  // With one digit less it is a number in Leer, which is written with a "0".
  ['4915123456789', 'DE'],
  ['79123456789', 'RU'],
])('%s in %s stays the same if any digit is deleted and typed again', (typed, country) => {
  const shown = formatPhoneNumber(typed, country)
  const results = [...shown.matchAll(/\d/g)].map(({ 0: digit, index }) => {
    const behind = shown.slice(index + 1)
    const { number } = parsePhoneEdit(shown.slice(0, index) + behind, typed, country)
    const shorter = formatPhoneNumber(number, country)
    let cursor = shorter.length
    while (countDigits(shorter.slice(cursor)) < countDigits(behind)) cursor--
    const text = shorter.slice(0, cursor) + digit + shorter.slice(cursor)
    return toInternational(parsePhoneEdit(text, number, country).number, country)
  })
  expect(new Set(results)).toEqual(new Set([toInternational(typed, country)]))
})

test.each([
  ['a number is selected and typed over', '0', '612345678', 'FR', '0'],
  // Shown as 020-1234-5678.
  ['its first digits are cut', '0-1234-5678', '2012345678', 'JP', '012345678'],
])('a typed "0" stays if %s', (_, text, previous, country, number) => {
  expect(parsePhoneEdit(text, previous, country)).toEqual({ number })
})

test('in every country, the number is the same with its calling code, and if the country is chosen later', () => {
  // Some numbers of Indonesia and Kosovo begin with their calling code, too.
  const ambiguous = ['ID', 'XK']
  for (const country of getCountries()) {
    const { number, nationalNumber } = getExampleNumber(country, examples)!
    const typeIn = (chosen: string, text: string) => {
      const wrong = [...text, '5'].reduce(edit, { number: '', country: chosen }).number
      // The last digit is deleted again.
      return parsePhoneEdit(formatPhoneNumber(wrong, chosen).slice(0, -1), wrong, chosen).number
    }
    const typed = [
      typeIn('DE', nationalNumber),
      typeIn('FR', nationalNumber),
      typeIn(country, ambiguous.includes(country) ? nationalNumber : number.slice(1)),
    ]
    const sent = typed.map(
      (text) => `+${getCountryCallingCode(country)}${toNational(text, country)}`,
    )
    expect([country, ...sent]).toEqual([country, number, number, number])
  }
})

test.each([
  ['4155550123', 'US', '(415) 555-0123', '+14155550123'],
  ['14155550123', 'US', '(415) 555-0123', '+14155550123'],
  ['612345678', 'FR', '06 12 34 56 78', '+33612345678'],
  ['0612345678', 'FR', '06 12 34 56 78', '+33612345678'],
  ['4915123456789', 'DE', '49 1512 3456789', '+4915123456789'],
  ['', 'US', '', ''],
  // The package throws for these two digits.
  ['03', 'WS', '03', '+68503'],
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
