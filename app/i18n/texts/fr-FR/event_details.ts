export const eventDetails = {
  'event_details.avatar_panel.anonymous': 'Anonyme',
  'event_details.avatar_panel.organizer': 'Organisateur',
  'event_details.button.contact_support': 'Contacter l’assistance',
  'event_details.button.messaage_host': 'Contacter l’hôte',
}
