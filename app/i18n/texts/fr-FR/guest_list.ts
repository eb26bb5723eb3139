export const guestList = {
  'guest_list.navigation_header.attending': 'Participants',
  'guest_list.navigation_header.guest_list': 'Liste des invités',
}
