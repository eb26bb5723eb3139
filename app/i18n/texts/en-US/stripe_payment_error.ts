export const stripePaymentError = {
  'stripe_payment_error.card_declined':
    'The card was declined for an unknown reason. Try again or contact your card issuer for more information.',
  'stripe_payment_error.card_declined_insufficient_funds':
    'The card has insufficient funds to complete the purchase. Use an alternative payment method.',
  'stripe_payment_error.card_velocity_exceeded':
    'You have exceeded the balance or credit limit available on your card. Contact your card issuer for more information.',
  'stripe_payment_error.expired_card':
    'The card has expired. Check the expiration date or use a different card.',
  'stripe_payment_error.incorrect_cvc':
    'The card’s security code is incorrect. Check the card’s security code or use a different card.',
  'stripe_payment_error.incorrect_number':
    'The card number is incorrect. Check the card’s number or use a different card.',
  'stripe_payment_error.processing_error':
    'An error occurred while processing the card. Check the card details are correct or use a different card.',
}
