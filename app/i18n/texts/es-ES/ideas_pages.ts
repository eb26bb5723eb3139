export const ideasPages = {
  'ideas_pages.home_page.no_bookings_tray.got_it': 'Entendido',
  'ideas_pages.home_page.upload_tray.cancel': 'Ahora no',
  'ideas_pages.home_page.upload_tray.get_started': 'Empezar',
  'ideas_pages.photo_selection.agreement': 'Contrato de servicios de Corvantia',
  'ideas_pages.photo_selection.privacy_policy': 'Política de privacidad',
  'ideas_pages.submission.shoutout.submit': 'Enviar',
}
