export const notificationCenterScreen = {
  'notification_center_screen.account_activity.description':
    'Anstehende Buchungen, Nachrichten und wichtige Neuigkeiten zu deinem Konto',
  'notification_center_screen.account_activity.title': 'Kontoaktivität',
  'notification_center_screen.activity_warning.message':
    'Du erhältst keine wichtigen Neuigkeiten zu Buchungen oder Nachrichten mehr',
  'notification_center_screen.activity_warning.title': 'Kontoneuigkeiten ausschalten?',
  'notification_center_screen.activity_warning.turn_off': 'Ausschalten',
  'notification_center_screen.alerts_and_recs.description':
    'Persönliche Hinweise zu Räumen, die dich interessieren',
  'notification_center_screen.alerts_and_recs.title': 'Hinweise und Empfehlungen',
  'notification_center_screen.enable_banner.link_text': 'Aktivieren',
  'notification_center_screen.enable_banner.text':
    'Benach­richtigungen sind auf deinem Gerät ausgeschaltet',
  'notification_center_screen.offers_and_news.description':
    'Exklusive Angebote und Neuigkeiten aus der Community',
  'notification_center_screen.offers_and_news.title': 'Angebote und Neuigkeiten',
  'notification_center_screen.subtitle': 'Push-Benach­richtigungen',
  'notification_center_screen.title': 'Benach­richtigungen',
}
