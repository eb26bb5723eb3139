/**
 * Holds the en-US menu labels of the profile screen and one alert. The alert's {0} is a slot for
 * the connected server, so a caller must fill it before display or the braces show up in the text.
 * The $50 in the earn_fifty label is fixed text, not a slot.
 */
export const profileScreen = {
  'profile_screen.alerts.connected_to_server':
    'You are connected to {0}. Which server would you like to use?',
  'profile_screen.menu_item.add_space': 'Add a space',
  'profile_screen.menu_item.admin_debug': 'Admin Debug',
  'profile_screen.menu_item.boards': 'Boards',
  'profile_screen.menu_item.change_server': 'Change Server',
  'profile_screen.menu_item.earn_fifty': 'Earn $50',
  'profile_screen.menu_item.help': 'Help',
  'profile_screen.menu_item.log_out': 'Log Out',
  'profile_screen.menu_item.payments': 'Payments',
  'profile_screen.menu_item.spaces': 'My spaces',
}
