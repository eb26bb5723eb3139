export const selectBillingScreen = {
  'select_billing_screen.header.country_title': 'Pays',
  'select_billing_screen.header.description':
    'Votre choix peut modifier les frais de service selon les taxes locales.',
  'select_billing_screen.header.province_title': 'Province ou territoire',
  'select_billing_screen.no_country': 'Aucun pays ne correspond',
}
