export const inboxIdCancelBooking = {
  'inbox_id_cancel_booking.cancellation_policy.cancellation_non_refund':
    'Cette annulation n’est pas remboursable. {0}',
  'inbox_id_cancel_booking.cancellation_policy.fees': 'Les frais de service',
  'inbox_id_cancel_booking.cancellation_policy.processing_fee': 'frais de service',
  'inbox_id_cancel_booking.cancellation_policy.refunded': '{0} ne seront pas remboursés.',
  'inbox_id_cancel_booking.cancellation_policy.resulted_50':
    'Cette annulation a donné lieu à un remboursement de 50 % du montant payé{0}. {1}',
  'inbox_id_cancel_booking.cancellation_policy.resulted_50_guest': ', hors {0}',
  'inbox_id_cancel_booking.cancellation_policy.resulted_50_guest_text': ', {0}, hors {1}',
  'inbox_id_cancel_booking.cancellation_policy.resulted_full_refund':
    'Cette annulation a donné lieu à un remboursement intégral{0}',
  'inbox_id_cancel_booking.cancellation_policy.resulted_full_refund_dot': '.',
  'inbox_id_cancel_booking.cancellation_policy.resulted_full_refund_text': ' {0}.',
  'inbox_id_cancel_booking.cancellation_policy.used_towards':
    'en Crédit Corvantia, utilisable pour une prochaine réservation',
}
