export const eventDetails = {
  'event_details.avatar_panel.anonymous': 'Anonyme',
  'event_details.avatar_panel.organizer': 'Organisateur',
}
