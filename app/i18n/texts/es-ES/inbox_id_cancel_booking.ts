export const inboxIdCancelBooking = {
  'inbox_id_cancel_booking.cancellation_policy.cancellation_non_refund':
    'Esta cancelación no da derecho a reembolso. {0}',
  'inbox_id_cancel_booking.cancellation_policy.fees': 'Los gastos de gestión',
  'inbox_id_cancel_booking.cancellation_policy.processing_fee': 'gastos de gestión',
  'inbox_id_cancel_booking.cancellation_policy.refunded': '{0} no se reembolsan.',
  'inbox_id_cancel_booking.cancellation_policy.resulted_50':
    'Esta cancelación ha dado lugar a un reembolso del 50 % del importe pagado{0}. {1}',
  'inbox_id_cancel_booking.cancellation_policy.resulted_50_guest': ', sin incluir los {0}',
  'inbox_id_cancel_booking.cancellation_policy.resulted_50_guest_text':
    ', {0}, sin incluir los {1}',
  'inbox_id_cancel_booking.cancellation_policy.resulted_full_refund':
    'Esta cancelación ha dado lugar a un reembolso íntegro{0}',
  'inbox_id_cancel_booking.cancellation_policy.resulted_full_refund_dot': '.',
  'inbox_id_cancel_booking.cancellation_policy.resulted_full_refund_text': ' {0}.',
  'inbox_id_cancel_booking.cancellation_policy.used_towards':
    'en Crédito Corvantia que podrás usar en una reserva futura',
}
