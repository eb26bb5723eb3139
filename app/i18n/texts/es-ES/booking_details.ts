export const bookingDetails = {
  'booking_details.host_rules_button': 'Normas del anfitrión',
  'booking_details.parking_panel.parking': 'Aparcamiento',
}
