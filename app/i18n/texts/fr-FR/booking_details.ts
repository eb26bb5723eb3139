export const bookingDetails = {
  'booking_details.address_panel.get_directions': 'Itinéraire',
  'booking_details.arrival_panel.instructions': 'Instructions d’arrivée',
  'booking_details.date_time_panel.add_to_calendar': 'Ajouter au calendrier',
  'booking_details.date_time_panel.days': 'jours',
  'booking_details.date_time_panel.local_time': '(heure locale)',
  'booking_details.host_rules_button': 'Règles de l’hôte',
  'booking_details.parking_panel.parking': 'Stationnement',
  'booking_details.quest_avatar.event_guest_name': 'Événement de {0}',
  'booking_details.wifi_panel.access': 'Accès Wi-Fi',
}
