/*
 * Checks the text of amounts and currency symbols in several locales, and the currency and amount
 * read from a listing. A missing amount is formatted as 0, and a missing currency counts as USD.
 */
import {
  getCurrencyFromListing,
  localizedCurrencyNative,
  localizedCurrencySymbol,
  localizedNumberRounded,
} from './currency'

/** Formatters use non-breaking spaces. */
const plain = (text: string) => text.replace(/\s/g, ' ')

// Trimming drops the cents of whole amounts only, so 1234.5 stays "$1,234.50". -0.001 rounds to
// -0, which must not show a minus sign, while the half in -0.125 rounds away from zero to -0.13.
// An empty currency isn't replaced by USD, as a missing one is: it is an invalid code and gives a
// plain number.
test.each([
  [1234.5, 'USD', 'en-US', false, '$1,234.50'],
  ['1234', undefined, 'en-US', true, '$1,234'],
  [1234.5, 'USD', 'en-US', true, '$1,234.50'],
  [undefined, 'USD', 'en-US', false, '$0.00'],
  [0, 'USD', 'en-US', true, '$0'],
  [-0.001, 'USD', 'en-US', false, '$0.00'],
  [-0.125, 'USD', 'en-US', false, '-$0.13'],
  [1234, 'EUR', 'de-DE', false, '1.234,00 €'],
  [-65, 'USD', 'de-DE', false, '-65,00 $'],
  [1234, 'USD', 'en-GB', false, 'US$1,234.00'],
  [1234, 'GBP', 'GB', false, '£1,234.00'],
  [5, 'EUR', 'FR', false, '5,00 €'],
  [5, 'USD', 'pt-BR', false, '$5.00'],
  [5, 'USD', '', false, '$5.00'],
  [1234.5, '', 'en-US', false, '1,234.50'],
  [1234.5, 'dollars', 'de-DE', false, '1.234,50'],
])('formats %p %p in %s', (amount, currency, locale, trim, text) => {
  expect(plain(localizedCurrencyNative(amount, currency, locale, trim))).toBe(text)
})

test.each([
  ['en-US', '1,235', '$', '€'],
  ['de-DE', '1.235', '$', '€'],
  ['en-GB', '1,235', 'US$', '€'],
])('formats whole numbers and symbols in %s', (locale, rounded, dollar, euro) => {
  expect(localizedNumberRounded(1234.5, locale)).toBe(rounded)
  expect(localizedNumberRounded(null, locale)).toBe('0')
  expect(localizedCurrencySymbol(undefined, locale)).toBe(dollar)
  expect(localizedCurrencySymbol('EUR', locale)).toBe(euro)
  expect(localizedCurrencySymbol('', locale)).toBe('')
})

test('takes a listing’s currency and amount from its first price', () => {
  const listing = {
    prices: [
      { value: 0, currency: 'EUR' },
      { value: 9, currency: 'GBP' },
    ],
  }
  // A price of 0 is a real amount and must not become null.
  expect([getCurrencyFromListing(listing), getCurrencyFromListing(listing, true)]).toEqual([
    'EUR',
    0,
  ])
  expect([getCurrencyFromListing({}), getCurrencyFromListing(null, true)]).toEqual(['USD', null])
})
