export const inboxIdCancelBooking = {
  'inbox_id_cancel_booking.cancellation_policy.cancellation_non_refund':
    'This cancellation is non-refundable. {0}',
  'inbox_id_cancel_booking.cancellation_policy.fees': 'Processing fees',
  'inbox_id_cancel_booking.cancellation_policy.processing_fee': 'processing fee',
  'inbox_id_cancel_booking.cancellation_policy.refunded': '{0} will not be refunded.',
  'inbox_id_cancel_booking.cancellation_policy.resulted_50':
    'This cancellation resulted in a 50% refund of the amount paid{0}. {1}',
  'inbox_id_cancel_booking.cancellation_policy.resulted_50_guest': ', excluding the {0}',
  'inbox_id_cancel_booking.cancellation_policy.resulted_50_guest_text': ', {0}, excluding the {1}',
  'inbox_id_cancel_booking.cancellation_policy.resulted_full_refund':
    'This cancellation resulted in a full refund{0}',
  'inbox_id_cancel_booking.cancellation_policy.resulted_full_refund_dot': '.',
  'inbox_id_cancel_booking.cancellation_policy.resulted_full_refund_text': ' {0}.',
  'inbox_id_cancel_booking.cancellation_policy.used_towards':
    'in Corvantia Credit that can be used towards a future booking',
}
