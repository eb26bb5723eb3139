export const profileScreen = {
  'profile_screen.menu_item.boards': 'Tableros',
  'profile_screen.menu_item.help': 'Ayuda',
}
