export const bookingDetails = {
  'booking_details.host_rules_button': 'Règles de l’hôte',
  'booking_details.parking_panel.parking': 'Stationnement',
}
