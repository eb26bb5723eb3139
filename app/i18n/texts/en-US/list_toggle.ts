export const listToggle = {
  'list_toggle.strings.show_all': 'Show all',
  'list_toggle.strings.show_less': 'Show less',
}
