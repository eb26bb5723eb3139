export const imageToggleScreen = {
  'image_toggle_screen.labels.choose_space_info':
    'Choose what you’d like to see first in the photos of each space.',
  'image_toggle_screen.labels.title': 'Photos',
  'image_toggle_screen.options.labels.default': 'Default',
}
