export const controls = {
  'controls.switch.no': 'No',
  'controls.switch.yes': 'Sí',
}
