export const selectBillingScreen = {
  'select_billing_screen.header.country_title': 'Land',
  'select_billing_screen.header.description':
    'Deine Auswahl kann die Bearbeitungsgebühr je nach örtlichen Steuern ändern.',
  'select_billing_screen.header.province_title': 'Provinz oder Territorium',
  'select_billing_screen.no_country': 'Kein passendes Land',
}
