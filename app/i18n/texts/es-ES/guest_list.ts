export const guestList = {
  'guest_list.navigation_header.attending': 'Asistirán',
  'guest_list.navigation_header.guest_list': 'Lista de invitados',
}
