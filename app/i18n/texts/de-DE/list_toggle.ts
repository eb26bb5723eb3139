export const listToggle = {
  'list_toggle.strings.show_all': 'Alle anzeigen',
  'list_toggle.strings.show_less': 'Weniger anzeigen',
}
