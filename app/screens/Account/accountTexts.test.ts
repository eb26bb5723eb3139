import { saveAppLocale } from 'app/i18n/saveAppLocale'
import { localizeCreditCardError } from 'app/records/cards/localizeCreditCardError'
import { sortLanguageOptions } from './languageOptions'
import { writeReferralAmount } from './referrals/writeReferralAmount'

test('languages outside the fixed order come first, as the server listed them', () => {
  expect(sortLanguageOptions(['fr-FR', 'de-DE', 'en-US', 'es-ES'])).toEqual([
    'de-DE',
    'es-ES',
    'en-US',
    'fr-FR',
  ])
})

test.each([
  ['card_declined', 'generic_decline', 'The card was declined for an unknown reason.'],
  ['card_declined', 'stolen_card', 'The payment was declined for an unknown reason.'],
  ['card_declined', 'insufficient_funds', 'The card has insufficient funds'],
  ['do_not_honor', undefined, 'The card was declined for an unknown reason.'],
])('the refusal "%s" with "%s" is explained', (code, declineCode, text) => {
  expect(localizeCreditCardError(code, declineCode)).toContain(text)
})

test('a refusal without a code has no text', () => {
  expect(localizeCreditCardError()).toBe('')
})

test.each([
  ['en-US', '$50'],
  ['en-GB', '$50'],
  ['de-DE', '50\u00a0$'],
])('in %s a referral earns %s, as the texts beside it say', (locale, amount) => {
  saveAppLocale(locale)
  expect(writeReferralAmount(50)).toBe(amount)
  saveAppLocale('en-US')
})
