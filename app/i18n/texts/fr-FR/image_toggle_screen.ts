export const imageToggleScreen = {
  'image_toggle_screen.labels.title': 'Photos',
  'image_toggle_screen.options.labels.default': 'Par défaut',
}
