export const profileScreen = {
  'profile_screen.alerts.connected_to_server':
    'L’application utilise {0}. Quel serveur souhaitez-vous utiliser ?',
  'profile_screen.menu_item.add_space': 'Ajouter un lieu',
  'profile_screen.menu_item.admin_debug': 'Débogage admin',
  'profile_screen.menu_item.boards': 'Tableaux',
  'profile_screen.menu_item.change_server': 'Changer de serveur',
  'profile_screen.menu_item.earn_fifty': 'Gagnez 50 $US',
  'profile_screen.menu_item.help': 'Aide',
  'profile_screen.menu_item.log_out': 'Se déconnecter',
  'profile_screen.menu_item.payments': 'Paiements',
  'profile_screen.menu_item.spaces': 'Mes lieux',
}
