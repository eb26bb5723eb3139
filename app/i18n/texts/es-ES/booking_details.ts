export const bookingDetails = {
  'booking_details.address_panel.get_directions': 'Cómo llegar',
  'booking_details.arrival_panel.instructions': 'Instrucciones de llegada',
  'booking_details.date_time_panel.add_to_calendar': 'Añadir al calendario',
  'booking_details.date_time_panel.days': 'días',
  'booking_details.date_time_panel.local_time': '(hora local)',
  'booking_details.host_rules_button': 'Normas del anfitrión',
  'booking_details.parking_panel.parking': 'Aparcamiento',
  'booking_details.quest_avatar.event_guest_name': 'Evento de {0}',
  'booking_details.wifi_panel.access': 'Acceso al wifi',
}
