export const attendeeInvite = {
  'attendee_invite.avatar_panel.accept_the_invite': 'Nimm die Einladung an und sieh:',
  'attendee_invite.avatar_panel.notes':
    'Sieh dir den Raum an, den ich auf Corvantia gebucht habe. Sag mir, ob du kommen kannst!',
  'attendee_invite.avatar_panel.organizer': 'Organisiert das Event',
  'attendee_invite.button_component.accept': 'Annehmen',
  'attendee_invite.button_component.decline': 'Ablehnen',
  'attendee_invite.gone': 'Diese Einladung gibt es nicht mehr.',
  'attendee_invite.invite_amenity.arrival_info': 'Infos zur Ankunft',
  'attendee_invite.invite_amenity.guest_list': 'Gäste­liste',
  'attendee_invite.invite_amenity.wifi_details': 'WLAN-Daten',
  'attendee_invite.label.invited_text': 'Du bist eingeladen!',
}
