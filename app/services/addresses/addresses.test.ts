import { getFormattedCountry } from './countries'
import { getAddressLines } from './getAddressLines'
import { isPostalCode } from './isPostalCode'

const address = { address1: '1 Main', address2: '', province: '', zip: '' }

test.each([
  [
    { ...address, city: 'New York', province: 'NY', zip: '10001', country: 'US' },
    ['New York New York 10001', 'United States', ''],
  ],
  [
    { ...address, city: 'London', zip: 'E1 6AN', country: 'GB' },
    ['London', 'E1 6AN', 'United Kingdom', ''],
  ],
  [{ ...address, city: 'Lyon', zip: '69001', country: 'FR' }, ['69001 Lyon', 'France', '']],
  [{ ...address, city: 'Jakarta', country: 'ID' }, ['Jakarta', 'Indonesia', '']],
])('the lines of %j', (given, expected) => {
  expect(getAddressLines('en', given)).toEqual(['', '', '1 Main', '', ...expected])
})

test.each([
  ['US', '94102', true],
  ['US', '94102-1234', true],
  ['US', '9410', false],
  ['US', '', false],
  ['CA', 'm5v 3l9', true],
  ['CA', '94102', false],
  ['GB', 'SW1A 1AA', true],
  ['GB', 'SW1A', false],
  ['DE', '10115', true],
  ['PL', '00-950', true],
  ['NL', '1011 ab', true],
  ['HK', '', true],
])('in %s "%s" is a postal code: %s', (country, text, expected) => {
  expect(isPostalCode(country, text)).toBe(expected)
})

test('a country is the same object each time, with its own labels for an address', () => {
  expect(getFormattedCountry('fr', 'CA')).toBe(getFormattedCountry('fr', 'CA'))
  expect(getFormattedCountry('en', 'AU')?.labels).toMatchObject({
    city: 'Suburb',
    zone: 'State/territory',
    postalCode: 'Postcode',
  })
})
