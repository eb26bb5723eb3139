export const accountPayments = {
  'account_payments.add_card_form.labels.card_holder_name': 'Cardholder’s name',
  'account_payments.add_card_form.labels.number': 'Card number',
  'account_payments.add_card_form.labels.zip_code': 'Postcode',
}
