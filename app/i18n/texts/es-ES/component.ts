export const component = {
  'component.button_toggle.list': 'Ocultar mapa',
  'component.button_toggle.map': 'Ver mapa',
  'component.button_toggle.search': 'Buscar en esta zona',
}
