export const controls = {
  'controls.switch.no': 'Nein',
  'controls.switch.yes': 'Ja',
}
