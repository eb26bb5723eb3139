export const component = {
  'component.button_toggle.list': 'Masquer la carte',
  'component.button_toggle.map': 'Afficher la carte',
  'component.button_toggle.search': 'Rechercher dans cette zone',
}
