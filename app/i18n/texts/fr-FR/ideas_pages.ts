export const ideasPages = {
  'ideas_pages.home_page.no_bookings_tray.got_it': 'Compris',
  'ideas_pages.home_page.upload_tray.cancel': 'Pas maintenant',
  'ideas_pages.home_page.upload_tray.get_started': 'Commencer',
  'ideas_pages.photo_selection.privacy_policy': 'Politique de confidentialité',
  'ideas_pages.submission.shoutout.submit': 'Envoyer',
}
