export const languagesScreen = {
  'languages_screen.title': 'Idioma',
}
