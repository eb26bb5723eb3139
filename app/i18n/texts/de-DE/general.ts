export const general = {
  'general.button.ok': 'OK',
}
