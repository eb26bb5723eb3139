export const guestList = {
  'guest_list.navigation_header.attending': 'Zusagen',
  'guest_list.navigation_header.guest_list': 'Gäste­liste',
}
