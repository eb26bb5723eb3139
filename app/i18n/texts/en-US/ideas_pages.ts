export const ideasPages = {
  'ideas_pages.booking_selection.title': 'Ideas Booking Selection',
  'ideas_pages.ideas_screen.screen_subtitle': 'ideas',
  'ideas_pages.photo_selection.title': 'Ideas Select Photos',
  'ideas_pages.submission.title': 'Ideas Submission Details',
}
