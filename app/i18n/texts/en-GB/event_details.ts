export const eventDetails = {
  'event_details.avatar_panel.organizer': 'Organiser',
}
