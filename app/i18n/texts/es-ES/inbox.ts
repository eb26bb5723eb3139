export const inbox = {
  'inbox.bookings_insurance.learn_more': 'Más información',
  'inbox.bookings_insurance.never_accept': 'No pagues ni cobres nunca fuera de Corvantia.',
  'inbox.bookings_insurance.protect_payments': 'Protege tus pagos',
  'inbox.inbox_cta.cancellation_details': 'Detalles de la cancelación',
  'inbox.prepare_discount_fields.max_amount': ' (hasta {0})',
  'inbox.prepare_discount_fields.percent_off': '{0} % de descuento',
  'inbox.prepare_discount_fields.value_off': '{0} de descuento',
}
