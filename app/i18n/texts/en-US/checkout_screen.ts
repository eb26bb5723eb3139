export const checkoutScreen = {
  'checkout_screen.alcohol_consumed.label': 'Alcohol consumption',
  'checkout_screen.billing.checkout': 'Add payment method',
  'checkout_screen.billing.select_province_message':
    'Please select your province or territory to continue.',
  'checkout_screen.corvantia_credits.applied': 'You applied',
  'checkout_screen.corvantia_credits.apply': 'Apply',
  'checkout_screen.corvantia_credits.disabled':
    'You can use Corvantia Credits if you pay the full amount now.',
  'checkout_screen.corvantia_credits.to_booking': 'to this booking',
  'checkout_screen.cv_credits.apply_credits': 'Apply credits',
  'checkout_screen.cv_credits.remove': 'Remove',
  'checkout_screen.error.booking':
    'We couldn’t authorize your card, so your booking was not submitted. Please check your payment method and try again.',
  'checkout_screen.error.fraud_no_auth':
    'We couldn’t authorize your payment. Please contact our support team to complete your booking.',
  'checkout_screen.errors.amount_changed':
    'The amount has changed in the meantime, so nothing was sent. Please check it and try again.',
  'checkout_screen.errors.booking_changed':
    'The booking has changed in the meantime, so nothing was sent. Please check it and try again.',
  'checkout_screen.errors.failed_to_book_request':
    'Your booking request could not be submitted. Please try again.',
  'checkout_screen.errors.unable_to_process_request':
    'We are unable to process your request at this time. Please try again later.',
}
