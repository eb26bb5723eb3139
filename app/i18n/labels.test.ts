/*
 * Pins down the small text helpers with one table of results and expected values, then the choice
 * of a credit card by its expiry date. The calls in the table run while the file loads, before the
 * first test starts, so they see the locale of that moment and the expected texts are English
 * ones. An exception in one of them stops the whole file, not a single row.
 */
import { formatCreditCard, getLastExpirationDateCard } from './creditCards'
import { formatActivity } from './formatActivity'
import {
  capitalizeFirstLetterText,
  ellipseText,
  getRequiredFieldLabel,
  joinNames,
  joinWithColon,
  placeText,
} from './labels'
import {
  addCropToUrl,
  formatDashedLowerString,
  formatSource,
  nameMissingItem,
} from './serverValues'

test.each([
  [joinNames('Ann'), 'Ann '],
  [joinNames('Emil', 'O'), 'Emil\u00a0O.'],
  [joinWithColon('Weekend', '$150'), 'Weekend: $150'],
  [joinWithColon(undefined, '$150'), '$150'],
  [capitalizeFirstLetterText('é'), 'É'],
  [capitalizeFirstLetterText('aBC'), 'ABC'],
  [capitalizeFirstLetterText(undefined), undefined],
  [ellipseText('123456789012345'), '123456789012345'],
  [ellipseText('1234567890123456'), '123456789012345...'],
  [ellipseText(null), null],
  [getRequiredFieldLabel('Name'), 'Name\u00a0*'],
  [getRequiredFieldLabel(''), ''],
  [placeText('SAN FRANCISCO', 'CA'), 'San Francisco, CA'],
  [placeText('Aix-en-Provence', null), 'Aix-en-Provence'],
  [formatActivity('PHOTO  shoot'), 'Photo  Shoot'],
  [formatActivity(null), ''],
  [formatCreditCard('4242', 12), '4242'],
  [formatCreditCard('4242', 12, 2026), '4242 12/2026'],
  [formatDashedLowerString('Natural  Light Studio'), 'natural-light-studio'],
  [formatSource('search', 'en-GB'), 'uk'],
  [formatSource('landing_page', 'en-GB'), 'uk_page'],
  [formatSource('landing_page', 'en-US'), 'landing_page'],
  [formatSource('landing_page', 'pt-BR'), 'landing_page'],
  [nameMissingItem('First Name'), 'First name'],
  [nameMissingItem('Tax ID'), 'Tax ID'],
  [addCropToUrl('https://x/upload/v1/upload/a'), 'https://x/upload/c_crop,g_custom/v1/upload/a'],
])('%p', (text, expected) => {
  // `toBe` tells null, undefined and an empty string apart, so the rows also fix which kind of
  // empty value comes back.
  expect(text).toBe(expected)
})

test('finds the card that expires last', () => {
  const card = (id: number, exp_month: number | string, exp_year: number) => ({
    id,
    exp_month,
    exp_year,
  })
  // Card 1 has the highest month but an earlier year, so the year must count first. Cards 2 and 3
  // expire together, one with its month as a string; the earlier one in the list is expected.
  const cards = [card(1, 11, 2025), card(2, '3', 2026), card(3, 3, 2026)]
  expect(getLastExpirationDateCard(cards)?.id).toBe(2)
  expect(getLastExpirationDateCard([])).toBeUndefined()
})
