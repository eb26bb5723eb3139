export const eventDetails = {
  'event_details.avatar_panel.anonymous': 'Anonym',
  'event_details.avatar_panel.notes':
    'Sieh dir den Raum an, den ich auf Corvantia gebucht habe. Sag mir, ob du kommen kannst!',
  'event_details.avatar_panel.organizer': 'Organisiert das Event',
  'event_details.button.contact_support': 'Support kontaktieren',
  'event_details.button.manage_booking': 'Buchung verwalten',
  'event_details.button.messaage_guest': 'Nachricht senden',
  'event_details.button.messaage_host': 'Nachricht senden',
  'event_details.button.view_listing': 'Inserat ansehen',
  'event_details.button.view_profile': 'Profil von {0} ansehen',
  'event_details.title.your_guest': 'Dein Gast',
  'event_details.title.your_host': 'Dein Gastgeber',
}
