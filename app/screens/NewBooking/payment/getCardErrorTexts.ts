import { localized } from 'app/i18n/localized'
import {
  StripeCardErrorCodes,
  StripeDeclinedErrorCodeToLocalizedKey,
  StripeErrorCodeToLocalizedKey,
} from 'app/records/bookingInProgress/payment/paymentConstants'
import type { CardError } from 'app/services/profile/profile'

const failure = 'account_payments.add_card_form.sca.failure_message'

function getKey(code = '', declineCode = '') {
  if (code === StripeCardErrorCodes.card_declined) {
    return StripeDeclinedErrorCodeToLocalizedKey[declineCode] ?? failure
  }
  return StripeErrorCodeToLocalizedKey[code] ?? 'stripe_payment_error.processing_error'
}

/** The error message for a declined card, or a general one if the response contains no reason. */
export const getCardErrorTexts = (error?: CardError['error']) => ({
  title: localized(failure),
  description: localized(getKey(error?.code, error?.decline_code)),
})
