export const component = {
  'component.button_toggle.list': 'Karte ausblenden',
  'component.button_toggle.map': 'Karte anzeigen',
  'component.button_toggle.search': 'Diesen Bereich durchsuchen',
}
