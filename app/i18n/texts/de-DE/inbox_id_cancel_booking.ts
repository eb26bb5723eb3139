export const inboxIdCancelBooking = {
  'inbox_id_cancel_booking.cancellation_policy.cancellation_non_refund':
    'Für diese Stornierung gibt es keine Erstattung. {0}',
  'inbox_id_cancel_booking.cancellation_policy.fees': 'Bearbeitungsgebühren',
  'inbox_id_cancel_booking.cancellation_policy.processing_fee': 'Bearbeitungsgebühr',
  'inbox_id_cancel_booking.cancellation_policy.refunded': '{0} werden nicht erstattet.',
  'inbox_id_cancel_booking.cancellation_policy.resulted_50':
    'Diese Stornierung führte zu einer Erstattung von 50 % des gezahlten Betrags{0}. {1}',
  'inbox_id_cancel_booking.cancellation_policy.resulted_50_guest': ', ohne {0}',
  'inbox_id_cancel_booking.cancellation_policy.resulted_50_guest_text': ', {0}, ohne {1}',
  'inbox_id_cancel_booking.cancellation_policy.resulted_full_refund':
    'Diese Stornierung führte zu einer vollen Erstattung{0}',
  'inbox_id_cancel_booking.cancellation_policy.resulted_full_refund_dot': '.',
  'inbox_id_cancel_booking.cancellation_policy.resulted_full_refund_text': ' {0}.',
  'inbox_id_cancel_booking.cancellation_policy.used_towards':
    'als Corvantia-Guthaben für eine künftige Buchung',
}
