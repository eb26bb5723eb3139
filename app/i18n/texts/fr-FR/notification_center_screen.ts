export const notificationCenterScreen = {
  'notification_center_screen.account_activity.description':
    'Demandes de réservation, messages, rappels et autres informations sur votre compte.',
  'notification_center_screen.account_activity.title': 'Activité du compte',
  'notification_center_screen.activity_warning.message':
    'Vous ne recevrez plus les informations importantes sur vos réservations et vos messages',
  'notification_center_screen.activity_warning.title': 'Désactiver les notifications du compte ?',
  'notification_center_screen.activity_warning.turn_off': 'Désactiver',
  'notification_center_screen.alerts_and_recs.description':
    'Rappels et suggestions selon vos recherches et les lieux enregistrés.',
  'notification_center_screen.alerts_and_recs.title': 'Alertes et recommandations',
  'notification_center_screen.enable_banner.link_text': 'Activer',
  'notification_center_screen.enable_banner.text':
    'Les notifications de votre appareil sont désactivées',
  'notification_center_screen.offers_and_news.description':
    'Offres spéciales, idées et dernières nouveautés de Corvantia.',
  'notification_center_screen.offers_and_news.title': 'Offres et nouveautés',
  'notification_center_screen.subtitle': 'Notifications push',
  'notification_center_screen.title': 'Notifications',
}
