export const imageToggleScreen = {
  'image_toggle_screen.labels.choose_space_info':
    'Choisissez ce que vous souhaitez voir en premier dans les photos de chaque lieu.',
  'image_toggle_screen.labels.title': 'Photos',
  'image_toggle_screen.options.labels.default': 'Par défaut',
}
