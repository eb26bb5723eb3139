export const accountEditScreen = {
  'account_edit_screen.account_detail.email': 'E-\u2060mail',
  'account_edit_screen.account_detail.first_name': 'Prénom',
  'account_edit_screen.account_detail.label.add_phone_number': 'Ajouter un numéro',
  'account_edit_screen.account_detail.language': 'Langue',
  'account_edit_screen.account_detail.last_name': 'Nom',
  'account_edit_screen.account_detail.occupation': 'Entreprise',
  'account_edit_screen.account_detail.phone_banner.add':
    'Ajoutez votre numéro pour ne rien manquer',
  'account_edit_screen.account_detail.phone_banner.verify': 'Votre numéro doit être vérifié',
  'account_edit_screen.account_detail.phone_number': 'Numéro de téléphone',
  'account_edit_screen.account_detail.profession': 'Profession',
  'account_edit_screen.action_button.save': 'Enregistrer',
  'account_edit_screen.navigation_header.add': 'Ajouter',
  'account_edit_screen.navigation_header.close': 'Fermer',
  'account_edit_screen.navigation_header.save': 'Enregistrer',
  'account_edit_screen.profile_imagery.change': 'Modifier la photo',
}
