export const attendeeInvite = {
  'attendee_invite.avatar_panel.accept_the_invite': 'Acepta la invitación para ver:',
  'attendee_invite.avatar_panel.notes':
    'Mira el espacio que he reservado en Corvantia. ¡Dime si puedes venir!',
  'attendee_invite.avatar_panel.organizer': 'Organiza',
  'attendee_invite.button_component.accept': 'Aceptar',
  'attendee_invite.button_component.decline': 'Rechazar',
  'attendee_invite.gone': 'Esta invitación ya no existe.',
  'attendee_invite.invite_amenity.arrival_info': 'Cómo llegar',
  'attendee_invite.invite_amenity.guest_list': 'Lista de invitados',
  'attendee_invite.invite_amenity.wifi_details': 'Datos del wifi',
  'attendee_invite.label.invited_text': '¡Tienes una invitación!',
}
