export const accountEditScreen = {
  'account_edit_screen.account_detail.email': 'E-\u2060Mail',
  'account_edit_screen.account_detail.first_name': 'Vorname',
  'account_edit_screen.account_detail.label.add_phone_number': 'Telefonnummer hinzufügen',
  'account_edit_screen.account_detail.language': 'Sprache',
  'account_edit_screen.account_detail.last_name': 'Nachname',
  'account_edit_screen.account_detail.occupation': 'Unternehmen',
  'account_edit_screen.account_detail.phone_banner.add':
    'Füge deine Nummer hinzu und verpasse nichts mehr',
  'account_edit_screen.account_detail.phone_banner.verify': 'Deine Nummer muss bestätigt werden',
  'account_edit_screen.account_detail.phone_number': 'Telefonnummer',
  'account_edit_screen.account_detail.profession': 'Beruf',
  'account_edit_screen.action_button.save': 'Speichern',
  'account_edit_screen.navigation_header.add': 'Hinzufügen',
  'account_edit_screen.navigation_header.close': 'Schließen',
  'account_edit_screen.navigation_header.save': 'Speichern',
  'account_edit_screen.profile_imagery.change': 'Foto bearbeiten',
}
