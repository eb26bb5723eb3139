export const accountPayments = {
  'account_payments.add_card_form.labels.card_holder_name': 'Titular de la tarjeta',
  'account_payments.add_card_form.labels.cvc': 'CVV',
  'account_payments.add_card_form.labels.expiration': 'MM/AA',
  'account_payments.add_card_form.labels.klarna_hint':
    'Para completar tu pago con Klarna, necesitamos una tarjeta de crédito para posibles extras, como horas de más o daños. Solo se usará si hay cargos adicionales.',
  'account_payments.add_card_form.labels.number': 'Número de tarjeta',
  'account_payments.add_card_form.labels.zip_code': 'C. P.',
  'account_payments.add_card_form.sca.failure_message':
    'No se puede añadir tu tarjeta de crédito en este momento.',
  'account_payments.add_card_form.sca.success_message': '¡Tu tarjeta de crédito se ha añadido!',
}
