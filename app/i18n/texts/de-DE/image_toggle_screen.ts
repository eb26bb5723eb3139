export const imageToggleScreen = {
  'image_toggle_screen.labels.choose_space_info':
    'Wähle, was du auf den Fotos jedes Raums zuerst sehen möchtest.',
  'image_toggle_screen.labels.title': 'Fotos',
  'image_toggle_screen.options.labels.default': 'Standard',
}
