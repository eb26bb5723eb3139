export const accountEditScreen = {
  'account_edit_screen.account_detail.email': 'Correo electrónico',
  'account_edit_screen.account_detail.first_name': 'Nombre',
  'account_edit_screen.account_detail.label.add_phone_number': 'Añadir número de teléfono',
  'account_edit_screen.account_detail.language': 'Idioma',
  'account_edit_screen.account_detail.last_name': 'Apellidos',
  'account_edit_screen.account_detail.occupation': 'Organización',
  'account_edit_screen.account_detail.phone_banner.add':
    'Añade tu número y no te pierdas ninguna novedad',
  'account_edit_screen.account_detail.phone_banner.verify': 'Tienes que verificar tu número',
  'account_edit_screen.account_detail.phone_number': 'Número de teléfono',
  'account_edit_screen.account_detail.profession': 'Profesión',
  'account_edit_screen.action_button.save': 'Guardar',
  'account_edit_screen.navigation_header.add': 'Añadir',
  'account_edit_screen.navigation_header.close': 'Cerrar',
  'account_edit_screen.navigation_header.save': 'Guardar',
  'account_edit_screen.profile_imagery.change': 'Editar foto',
}
