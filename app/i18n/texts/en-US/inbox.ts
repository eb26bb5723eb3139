export const inbox = {
  'inbox.bookings_insurance.learn_more': 'Learn more',
  'inbox.bookings_insurance.never_accept': 'Never make or accept a payment outside of Corvantia.',
  'inbox.bookings_insurance.protect_payments': 'Protect your payments',
  'inbox.inbox_cta.cancellation_details': 'Cancellation Details',
  'inbox.prepare_discount_fields.max_amount': ' (up to {0})',
  'inbox.prepare_discount_fields.percent_off': '{0}% off',
  'inbox.prepare_discount_fields.value_off': '{0} off',
}
