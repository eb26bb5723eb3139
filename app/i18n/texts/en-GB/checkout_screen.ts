export const checkoutScreen = {
  'checkout_screen.error.booking':
    'We couldn’t authorise your card, so your booking was not submitted. Please check your payment method and try again.',
  'checkout_screen.error.fraud_no_auth':
    'We couldn’t authorise your payment. Please contact our support team to complete your booking.',
}
