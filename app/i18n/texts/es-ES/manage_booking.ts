export const manageBooking = {
  'manage_booking.booking_details.add_ons': 'Extras',
  'manage_booking.booking_details.attendees': 'Asistentes',
  'manage_booking.booking_details.cleaning': 'Limpieza',
  'manage_booking.booking_details.receipt_total': 'Total',
  'manage_booking.booking_details.total': 'Total',
  'manage_booking.calendar_updated.close': 'Cerrar',
  'manage_booking.custom_offer.booking.new_label': 'Nuevo',
  'manage_booking.custom_offer.booking.space_rental_label': 'Alquiler del espacio',
}
