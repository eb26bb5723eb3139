export const imageToggleScreen = {
  'image_toggle_screen.labels.choose_space_info':
    'Elige qué quieres ver primero en las fotos de cada espacio.',
  'image_toggle_screen.labels.title': 'Fotos',
  'image_toggle_screen.options.labels.default': 'Por defecto',
}
