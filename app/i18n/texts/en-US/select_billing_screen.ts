export const selectBillingScreen = {
  'select_billing_screen.header.country_title': 'Country',
  'select_billing_screen.header.description':
    'What you select may adjust the processing fee amount based on local taxes.',
  'select_billing_screen.header.province_title': 'Province or territory',
  'select_billing_screen.no_country': 'No country matches',
}
