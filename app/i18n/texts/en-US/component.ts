export const component = {
  'component.button_toggle.list': 'Hide map',
  'component.button_toggle.map': 'Show map',
  'component.button_toggle.search': 'Search this area',
}
