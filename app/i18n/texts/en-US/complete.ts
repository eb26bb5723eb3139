export const complete = {
  'complete.notification.booking': 'Your booking has been submitted!',
}
