export const notificationCenterScreen = {
  'notification_center_screen.subtitle': 'Push notifications',
}
