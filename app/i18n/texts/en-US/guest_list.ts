export const guestList = {
  'guest_list.navigation_header.attending': 'Attending',
  'guest_list.navigation_header.guest_list': 'Guest list',
}
