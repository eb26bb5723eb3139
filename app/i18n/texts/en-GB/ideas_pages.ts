export const ideasPages = {
  'ideas_pages.booking_selection.title': 'Ideas booking selection',
  'ideas_pages.photo_selection.title': 'Ideas select photos',
  'ideas_pages.submission.title': 'Ideas submission details',
}
