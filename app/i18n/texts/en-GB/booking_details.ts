export const bookingDetails = {
  'booking_details.address_panel.get_directions': 'Get directions',
  'booking_details.arrival_panel.instructions': 'Arrival instructions',
  'booking_details.date_time_panel.add_to_calendar': 'Add to calendar',
  'booking_details.host_rules_button': 'Host rules',
  'booking_details.wifi_panel.access': 'Wi-Fi access',
}
