export const notificationCenterScreen = {
  'notification_center_screen.account_activity.description':
    'Próximas reservas, mensajes y novedades importantes de tu cuenta',
  'notification_center_screen.account_activity.title': 'Actividad de la cuenta',
  'notification_center_screen.activity_warning.message':
    'Dejarás de recibir novedades importantes sobre reservas y mensajes',
  'notification_center_screen.activity_warning.title': '¿Desactivar las novedades de la cuenta?',
  'notification_center_screen.activity_warning.turn_off': 'Desactivar',
  'notification_center_screen.alerts_and_recs.description':
    'Avisos personalizados sobre espacios que te interesan',
  'notification_center_screen.alerts_and_recs.title': 'Avisos y recomendaciones',
  'notification_center_screen.enable_banner.link_text': 'Activar',
  'notification_center_screen.enable_banner.text':
    'Las notificaciones de tu dispositivo están desactivadas',
  'notification_center_screen.offers_and_news.description':
    'Ofertas exclusivas, novedades de la comunidad y noticias',
  'notification_center_screen.offers_and_news.title': 'Ofertas y noticias',
  'notification_center_screen.subtitle': 'Notificaciones en el móvil',
  'notification_center_screen.title': 'Notificaciones',
}
