export const profileScreen = {
  'profile_screen.alerts.connected_to_server':
    'Tu servidor actual es {0}. ¿Qué servidor quieres usar?',
  'profile_screen.menu_item.add_space': 'Añadir un espacio',
  'profile_screen.menu_item.admin_debug': 'Depuración (admin)',
  'profile_screen.menu_item.boards': 'Tableros',
  'profile_screen.menu_item.change_server': 'Cambiar de servidor',
  'profile_screen.menu_item.earn_fifty': 'Gana 50 US$',
  'profile_screen.menu_item.help': 'Ayuda',
  'profile_screen.menu_item.log_out': 'Cerrar sesión',
  'profile_screen.menu_item.payments': 'Pagos',
  'profile_screen.menu_item.spaces': 'Mis espacios',
}
