export const general = {
  'general.button.ok': 'Aceptar',
}
