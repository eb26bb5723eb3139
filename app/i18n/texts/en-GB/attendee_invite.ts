export const attendeeInvite = {
  'attendee_invite.avatar_panel.organizer': 'Organiser',
  'attendee_invite.invite_amenity.arrival_info': 'Arrival info',
  'attendee_invite.invite_amenity.guest_list': 'Guest list',
  'attendee_invite.label.invited_text': "You're invited!",
}
