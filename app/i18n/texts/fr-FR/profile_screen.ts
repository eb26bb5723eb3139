export const profileScreen = {
  'profile_screen.menu_item.boards': 'Tableaux',
  'profile_screen.menu_item.help': 'Aide',
}
