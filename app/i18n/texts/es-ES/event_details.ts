export const eventDetails = {
  'event_details.avatar_panel.anonymous': 'Anónimo',
  'event_details.avatar_panel.notes':
    'Mira el espacio que he reservado en Corvantia. ¡Dime si puedes venir!',
  'event_details.avatar_panel.organizer': 'Organiza',
  'event_details.button.contact_support': 'Contactar con soporte',
  'event_details.button.manage_booking': 'Gestionar reserva',
  'event_details.button.messaage_guest': 'Escribir al cliente',
  'event_details.button.messaage_host': 'Escribir al anfitrión',
  'event_details.button.view_listing': 'Ver anuncio',
  'event_details.button.view_profile': 'Ver el perfil de {0}',
  'event_details.title.your_guest': 'Tu cliente',
  'event_details.title.your_host': 'Tu anfitrión',
}
