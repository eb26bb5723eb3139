export const accountPayments = {
  'account_payments.add_card_form.labels.card_holder_name': 'Cardholder’s Name',
  'account_payments.add_card_form.labels.cvc': 'CVV',
  'account_payments.add_card_form.labels.expiration': 'MM/YY',
  'account_payments.add_card_form.labels.klarna_hint':
    "To complete your Klarna payment, we'll need a credit card on file for any extras, such as overtime or damages. Your card will only be used if additional charges apply.",
  'account_payments.add_card_form.labels.number': 'Card Number',
  'account_payments.add_card_form.labels.zip_code': 'ZIP',
  'account_payments.add_card_form.sca.failure_message':
    'Unable to add your credit card at this time.',
  'account_payments.add_card_form.sca.success_message': 'Successfully added your credit card!',
}
