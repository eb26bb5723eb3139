export const accountEdit = {
  'account_edit.billing_form.city': 'Town or city',
  'account_edit.billing_form.city.placeholder': 'Town or city',
  'account_edit.billing_form.state': 'County',
  'account_edit.billing_form.state.placeholder': 'County',
  'account_edit.billing_form.title': 'Billing address',
  'account_edit.billing_form.zip': 'Postcode',
  'account_edit.billing_form.zip.placeholder': 'Postcode',
  'account_edit.billing_form_errors.enter_valid_post_code': 'Please enter a valid postcode',
  'account_edit.billing_form_errors.enter_valid_postal_code': 'Please enter a valid postcode',
  'account_edit.billing_form_errors.enter_valid_zip_code': 'Please enter a valid postcode',
  'account_edit.payments.cards.exceptions.invalid_request_error':
    "Can't complete Stripe action because of invalid request parameters.",
  'account_edit.payments.credits.add_credit_card': 'Add credit card',
  'account_edit.payments.credits.add_credit_card.confirm_button_title': 'Save credit card',
  'account_edit.payments.credits.add_credit_card_add_failed': 'Credit card cannot be saved',
  'account_edit.payments.credits.navigation_title_checkout': 'Select payment method',
}
