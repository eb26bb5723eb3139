export const bookings = {
  'bookings.cancel_booking.add_ons': 'Options',
  'bookings.cancel_booking.back': 'Retour',
  'bookings.cancel_booking.cleaning': 'Ménage',
  'bookings.name.more': 'autres',
  'bookings.navigation_title.bookings': 'Réservations',
  'bookings.withdraw_booking.variants.other': 'Autre',
}
