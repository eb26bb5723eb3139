export const listToggle = {
  'list_toggle.strings.show_all': 'Ver todo',
  'list_toggle.strings.show_less': 'Ver menos',
}
