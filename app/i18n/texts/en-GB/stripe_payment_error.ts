export const stripePaymentError = {
  'stripe_payment_error.billing_invalid_mandate':
    'The authorisation for this payment method is no longer valid. Add it again or use a different one.',
  'stripe_payment_error.card_declined_approve_with_id':
    'The payment could not be authorised. Try again or contact your card issuer for more information.',
  'stripe_payment_error.card_declined_expired_card':
    'The card has expired. Check the expiry date or use a different card.',
  'stripe_payment_error.card_declined_incorrect_zip':
    'The card’s postcode is incorrect. Check the postcode or use a different card.',
  'stripe_payment_error.card_declined_invalid_expiry_month':
    'The card’s expiry month is invalid. Check the expiry date or use a different card.',
  'stripe_payment_error.card_declined_invalid_expiry_year':
    'The card’s expiry year is invalid. Check the expiry date or use a different card.',
  'stripe_payment_error.customer_tax_location_invalid':
    'We couldn’t recognise your billing address. Check the address and try again.',
  'stripe_payment_error.debit_not_authorized':
    'Your bank did not authorise this payment. Use a different payment method.',
  'stripe_payment_error.expired_card':
    'The card has expired. Check the expiry date or use a different card.',
  'stripe_payment_error.incorrect_zip':
    'The card’s postcode is incorrect. Check the postcode or use a different card.',
  'stripe_payment_error.invalid_expiry_month':
    'The card’s expiry month is invalid. Check the expiry date or use a different card.',
  'stripe_payment_error.invalid_expiry_year':
    'The card’s expiry year is invalid. Check the expiry date or use a different card.',
  'stripe_payment_error.postal_code_invalid':
    'The postcode is invalid. Check the postcode and try again.',
}
