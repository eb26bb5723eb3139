export const attendeeInvite = {
  'attendee_invite.avatar_panel.accept_the_invite': 'Accept the invite to see:',
  'attendee_invite.avatar_panel.notes':
    'Check out the space I booked on Corvantia. Let me know if you can make it!',
  'attendee_invite.avatar_panel.organizer': 'Organizer',
  'attendee_invite.button_component.accept': 'Accept',
  'attendee_invite.button_component.decline': 'Decline',
  'attendee_invite.gone': 'This invitation no longer exists.',
  'attendee_invite.invite_amenity.arrival_info': 'Arrival Info',
  'attendee_invite.invite_amenity.guest_list': 'Guest List',
  'attendee_invite.invite_amenity.wifi_details': 'WiFi details',
  'attendee_invite.label.invited_text': "You're Invited!",
}
