export const bookings = {
  'bookings.cancel_booking.add_ons': 'Extras',
  'bookings.cancel_booking.back': 'Volver',
  'bookings.cancel_booking.cleaning': 'Limpieza',
  'bookings.name.more': 'más',
  'bookings.navigation_title.bookings': 'Reservas',
  'bookings.withdraw_booking.variants.other': 'Otro',
}
