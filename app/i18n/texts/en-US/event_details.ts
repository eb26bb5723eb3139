export const eventDetails = {
  'event_details.avatar_panel.anonymous': 'Anonymous',
  'event_details.avatar_panel.notes':
    'Check out the space I booked on Corvantia. Let me know if you can make it!',
  'event_details.avatar_panel.organizer': 'Organizer',
  'event_details.button.contact_support': 'Contact support',
  'event_details.button.manage_booking': 'Manage booking',
  'event_details.button.messaage_guest': 'Message guest',
  'event_details.button.messaage_host': 'Message host',
  'event_details.button.view_listing': 'View listing',
  'event_details.button.view_profile': 'View {0}’s profile',
  'event_details.title.your_guest': 'Your guest',
  'event_details.title.your_host': 'Your host',
}
