/*
 * Checks which text a pair of error code and decline code leads to. A stolen card must get the
 * wording about the payment, not the one about the card, which a generic decline gets.
 */
import { localizeCreditCardError } from './localizeCreditCardError'

test.each([
  ['card_declined', 'generic_decline', 'The card was declined for an unknown reason.'],
  ['card_declined', 'stolen_card', 'The payment was declined for an unknown reason.'],
  ['card_declined', 'insufficient_funds', 'The card has insufficient funds'],
  ['do_not_honor', undefined, 'The card was declined for an unknown reason.'],
])('the error "%s" with "%s" is explained', (code, declineCode, text) => {
  expect(localizeCreditCardError(code, declineCode)).toContain(text)
})

test('an error without a code has no text', () => {
  expect(localizeCreditCardError()).toBe('')
})
