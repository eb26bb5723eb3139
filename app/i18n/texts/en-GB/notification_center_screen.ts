export const notificationCenterScreen = {
  'notification_center_screen.alerts_and_recs.description':
    "Personalised alerts about spaces you're interested in",
  'notification_center_screen.subtitle': 'Push notifications',
}
