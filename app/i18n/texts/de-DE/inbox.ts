export const inbox = {
  'inbox.bookings_insurance.learn_more': 'Mehr erfahren',
  'inbox.bookings_insurance.never_accept': 'Zahle und kassiere niemals außerhalb von Corvantia.',
  'inbox.bookings_insurance.protect_payments': 'Schütze deine Zahlungen',
  'inbox.inbox_cta.cancellation_details': 'Stornierungsdetails',
  'inbox.prepare_discount_fields.max_amount': ' (bis zu {0})',
  'inbox.prepare_discount_fields.percent_off': '{0} % Rabatt',
  'inbox.prepare_discount_fields.value_off': '{0} Rabatt',
}
