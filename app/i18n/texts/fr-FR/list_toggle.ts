export const listToggle = {
  'list_toggle.strings.show_all': 'Tout afficher',
  'list_toggle.strings.show_less': 'Afficher moins',
}
