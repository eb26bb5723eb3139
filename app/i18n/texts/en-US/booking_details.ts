export const bookingDetails = {
  'booking_details.address_panel.get_directions': 'Get Directions',
  'booking_details.arrival_panel.instructions': 'Arrival Instructions',
  'booking_details.date_time_panel.add_to_calendar': 'Add to Calendar',
  'booking_details.date_time_panel.days': 'days',
  'booking_details.date_time_panel.local_time': 'local time',
  'booking_details.host_rules_button': 'Host Rules',
  'booking_details.parking_panel.parking': 'Parking',
  'booking_details.quest_avatar.event_guest_name': "{0}'s Event",
  'booking_details.wifi_panel.access': 'Wi-Fi Access',
}
