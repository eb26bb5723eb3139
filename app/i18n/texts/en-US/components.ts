export const components = {
  'components.price_details.prepaid_menu.subtitle': 'Food and drink credit',
}
