/**
 * Holds the en-US text for the notification settings, where three categories (account activity,
 * alerts and recommendations, offers and news) each pair a title with a description. Only account
 * activity also has warning text for turning it off, because that stops booking and message
 * updates. The enable banner speaks of the device's own notification settings, which are separate
 * from these categories.
 */
export const notificationCenterScreen = {
  'notification_center_screen.account_activity.description':
    'Upcoming bookings, messages, and important account updates',
  'notification_center_screen.account_activity.title': 'Account activity',
  'notification_center_screen.activity_warning.message':
    'You will no longer receive important updates on bookings or messages',
  'notification_center_screen.activity_warning.title': 'Turn off account updates?',
  'notification_center_screen.activity_warning.turn_off': 'Turn off',
  'notification_center_screen.alerts_and_recs.description':
    "Personalized alerts about spaces you're interested in",
  'notification_center_screen.alerts_and_recs.title': 'Alerts and recommendations',
  'notification_center_screen.enable_banner.link_text': 'Enable',
  'notification_center_screen.enable_banner.text': 'Your device notification settings are off',
  'notification_center_screen.offers_and_news.description':
    'Exclusive deals, community updates, and news',
  'notification_center_screen.offers_and_news.title': 'Offers and news',
  'notification_center_screen.subtitle': 'Push Notifications',
  'notification_center_screen.title': 'Notifications',
}
