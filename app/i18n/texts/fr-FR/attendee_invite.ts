export const attendeeInvite = {
  'attendee_invite.avatar_panel.accept_the_invite': 'Acceptez l’invitation pour voir :',
  'attendee_invite.avatar_panel.notes':
    'Découvrez le lieu que j’ai réservé sur Corvantia. Dites-moi si vous pouvez venir !',
  'attendee_invite.avatar_panel.organizer': 'Organisateur',
  'attendee_invite.button_component.accept': 'Accepter',
  'attendee_invite.button_component.decline': 'Refuser',
  'attendee_invite.gone': 'Cette invitation n’existe plus.',
  'attendee_invite.invite_amenity.arrival_info': 'Infos d’arrivée',
  'attendee_invite.invite_amenity.guest_list': 'Liste des invités',
  'attendee_invite.invite_amenity.wifi_details': 'Infos Wi-Fi',
  'attendee_invite.label.invited_text': 'Vous avez reçu une invitation !',
}
