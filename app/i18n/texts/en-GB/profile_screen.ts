export const profileScreen = {
  'profile_screen.menu_item.admin_debug': 'Admin debug',
  'profile_screen.menu_item.change_server': 'Change server',
  'profile_screen.menu_item.log_out': 'Log out',
}
