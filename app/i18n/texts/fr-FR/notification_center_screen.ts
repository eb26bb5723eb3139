export const notificationCenterScreen = {
  'notification_center_screen.account_activity.description':
    'Réservations à venir, messages et informations importantes sur votre compte',
  'notification_center_screen.account_activity.title': 'Activité du compte',
  'notification_center_screen.activity_warning.message':
    'Vous ne recevrez plus les informations importantes sur vos réservations et vos messages',
  'notification_center_screen.activity_warning.title': 'Désactiver les notifications du compte ?',
  'notification_center_screen.activity_warning.turn_off': 'Désactiver',
  'notification_center_screen.alerts_and_recs.description':
    'Alertes personnalisées sur les lieux qui vous intéressent',
  'notification_center_screen.alerts_and_recs.title': 'Alertes et recommandations',
  'notification_center_screen.enable_banner.link_text': 'Activer',
  'notification_center_screen.enable_banner.text':
    'Les notifications de votre appareil sont désactivées',
  'notification_center_screen.offers_and_news.description':
    'Offres exclusives, vie de la communauté et nouveautés',
  'notification_center_screen.offers_and_news.title': 'Offres et nouveautés',
  'notification_center_screen.subtitle': 'Notifications push',
  'notification_center_screen.title': 'Notifications',
}
