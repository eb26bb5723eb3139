export const manageBooking = {
  'manage_booking.booking_details.taxes': 'Taxes',
  'manage_booking.calendar_updated.more_days': '+ {0} jours de plus',
  'manage_booking.guest_status.accepted_accepted': 'Acceptée',
}
