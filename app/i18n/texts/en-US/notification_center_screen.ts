export const notificationCenterScreen = {
  'notification_center_screen.activity_warning.message':
    'You will no longer receive important updates on bookings or messages',
  'notification_center_screen.activity_warning.title': 'Turn off account updates?',
  'notification_center_screen.activity_warning.turn_off': 'Turn off',
  'notification_center_screen.enable_banner.link_text': 'Enable',
  'notification_center_screen.enable_banner.text': 'Your device notification settings are off',
  'notification_center_screen.subtitle': 'Push Notifications',
  'notification_center_screen.title': 'Notifications',
}
