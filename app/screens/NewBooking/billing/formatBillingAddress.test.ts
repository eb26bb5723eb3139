/*
 * Checks that address lines and country data combine into the expected parts, from a full address
 * down to an empty profile.
 */
import {
  countryAddressFormat,
  createOrderedAddressFields,
  formatBillingAddress,
} from './formatBillingAddress'

const street = { street: '1 Main' }

test.each([
  [
    { ...street, city: 'New York', state: 'NY', zip: '10001', country: 'US' },
    ['1 Main ', ', ', 'New York NY 10001, United States'],
  ],
  [
    { ...street, unit: '2b', city: 'London', zip: 'E1 6AN', country: 'GB' },
    ['1 Main 2b', ', ', 'London E1 6AN, United Kingdom'],
  ],
  [{ country: 'FR' }, ['France']],
  [{ country: 'CA', state: 'ON' }, ['Ontario, Canada']],
  [{}, ['']],
])('shows the address %j', (profile, expected) => {
  // Runs the real line builder rather than fixed lines, so a change in its line order would also
  // show up here.
  const lines = createOrderedAddressFields(profile, 'en-US')
  expect(formatBillingAddress(profile, lines, countryAddressFormat(profile, 'en-US'))).toEqual(
    expected,
  )
})
