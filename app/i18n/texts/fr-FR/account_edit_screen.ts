export const accountEditScreen = {
  'account_edit_screen.account_detail.email': 'E-mail',
  'account_edit_screen.account_detail.first_name': 'Prénom',
  'account_edit_screen.account_detail.last_name': 'Nom',
  'account_edit_screen.account_detail.occupation': 'Entreprise',
  'account_edit_screen.account_detail.phone_number': 'Numéro de téléphone',
  'account_edit_screen.account_detail.profession': 'Profession',
  'account_edit_screen.navigation_header.close': 'Fermer',
}
