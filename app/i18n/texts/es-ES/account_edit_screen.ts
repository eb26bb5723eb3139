export const accountEditScreen = {
  'account_edit_screen.account_detail.email': 'Correo electrónico',
  'account_edit_screen.account_detail.first_name': 'Nombre',
  'account_edit_screen.account_detail.last_name': 'Apellidos',
  'account_edit_screen.account_detail.occupation': 'Organización',
  'account_edit_screen.account_detail.phone_number': 'Número de teléfono',
  'account_edit_screen.account_detail.profession': 'Profesión',
  'account_edit_screen.navigation_header.close': 'Cerrar',
}
