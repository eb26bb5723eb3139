export const manageBooking = {
  'manage_booking.booking_details.add_ons': 'Options',
  'manage_booking.booking_details.attendees': 'Participants',
  'manage_booking.booking_details.cleaning': 'Ménage',
  'manage_booking.booking_details.receipt_total': 'Total',
  'manage_booking.booking_details.taxes': 'Taxes',
  'manage_booking.booking_details.total': 'Total',
  'manage_booking.calendar_updated.close': 'Fermer',
  'manage_booking.calendar_updated.more_days': '+ {0} jours de plus',
  'manage_booking.custom_offer.booking.new_label': 'Nouveau',
  'manage_booking.custom_offer.booking.space_rental_label': 'Location du lieu',
  'manage_booking.guest_status.accepted_accepted': 'Acceptée',
}
