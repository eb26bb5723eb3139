export const imageToggleScreen = {
  'image_toggle_screen.labels.title': 'Fotos',
  'image_toggle_screen.options.labels.default': 'Por defecto',
}
