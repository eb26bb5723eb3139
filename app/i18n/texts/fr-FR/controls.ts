export const controls = {
  'controls.switch.no': 'Non',
  'controls.switch.yes': 'Oui',
}
