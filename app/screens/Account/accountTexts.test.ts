/*
 * Checks the order of the language list and how the referral amount is written in each locale.
 */
import { saveAppLocale } from 'app/i18n/saveAppLocale'
import { sortLanguageOptions } from './languageOptions'
import { formatReferralAmount } from './referrals/formatReferralAmount'

test('languages outside the fixed order come first, as the server listed them', () => {
  expect(sortLanguageOptions(['fr-FR', 'de-DE', 'en-US', 'es-ES'])).toEqual([
    'de-DE',
    'es-ES',
    'en-US',
    'fr-FR',
  ])
})

test.each([
  ['en-US', '$50'],
  ['en-GB', '$50'],
  ['de-DE', '50\u00a0$'],
])('in %s a referral earns %s, as the texts beside it say', (locale, amount) => {
  saveAppLocale(locale)
  // German has a no-break space before the sign, so an ordinary space would fail here.
  expect(formatReferralAmount(50)).toBe(amount)
  saveAppLocale('en-US')
})
