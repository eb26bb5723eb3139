export const selectBillingScreen = {
  'select_billing_screen.header.country_title': 'Pays',
}
