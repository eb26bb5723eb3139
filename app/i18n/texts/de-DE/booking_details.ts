export const bookingDetails = {
  'booking_details.address_panel.get_directions': 'Route anzeigen',
  'booking_details.arrival_panel.instructions': 'Infos zur Ankunft',
  'booking_details.date_time_panel.add_to_calendar': 'Zum Kalender hinzufügen',
  'booking_details.date_time_panel.days': 'Tage',
  'booking_details.date_time_panel.local_time': 'Ortszeit',
  'booking_details.host_rules_button': 'Hausregeln',
  'booking_details.parking_panel.parking': 'Parkplätze',
  'booking_details.quest_avatar.event_guest_name': 'Event von {0}',
  'booking_details.wifi_panel.access': 'WLAN-Zugang',
}
