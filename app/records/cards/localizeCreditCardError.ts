import { localized, localizedValue } from 'app/i18n/localized'

/** Error codes for which the message only says that the card was declined. */
const unexplainedDeclines = [
  'call_issuer',
  'do_not_honor',
  'do_not_try_again',
  'card_declined_generic_decline',
  'no_action_taken',
  'revocation_of_all_authorizations',
  'revocation_of_authorization',
  'security_violation',
  'service_not_allowed',
  'stop_payment_order',
  'transaction_not_allowed',
  'try_again_later',
]

/** The message hides these codes: the holder of a stolen card must not learn that it was reported. */
const concealedDeclines = [
  'card_declined_lost_card',
  'card_declined_stolen_card',
  'restricted_card',
  'fraudulent',
  'merchant_blacklist',
]

/** The message for an error code of the payment service; empty if there is none. */
function getStripeErrorMessage(code: string) {
  if (unexplainedDeclines.includes(code)) return localized('stripe_payment_error.card_declined')
  if (concealedDeclines.includes(code)) return localized('stripe_payment_error.payment_declined')
  return localizedValue('stripe_payment_error', code)
}

/** Why a card could not be saved. */
export const localizeCreditCardError = (errorCode = '', declineCode = '') =>
  getStripeErrorMessage(declineCode ? `${errorCode}_${declineCode}` : errorCode)
