export const selectBillingScreen = {
  'select_billing_screen.header.country_title': 'País',
  'select_billing_screen.header.description':
    'Lo que selecciones puede cambiar los gastos de gestión según los impuestos locales.',
  'select_billing_screen.header.province_title': 'Provincia o territorio',
  'select_billing_screen.no_country': 'Ningún país coincide',
}
