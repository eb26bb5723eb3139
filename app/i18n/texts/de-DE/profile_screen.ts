export const profileScreen = {
  'profile_screen.alerts.connected_to_server':
    'Du bist mit {0} verbunden. Welchen Server möchtest du verwenden?',
  'profile_screen.menu_item.add_space': 'Raum hinzufügen',
  'profile_screen.menu_item.admin_debug': 'Admin-Diagnose',
  'profile_screen.menu_item.boards': 'Merklisten',
  'profile_screen.menu_item.change_server': 'Server wechseln',
  'profile_screen.menu_item.earn_fifty': '50 $ verdienen',
  'profile_screen.menu_item.help': 'Hilfe',
  'profile_screen.menu_item.log_out': 'Abmelden',
  'profile_screen.menu_item.payments': 'Zahlungen',
  'profile_screen.menu_item.spaces': 'Meine Räume',
}
