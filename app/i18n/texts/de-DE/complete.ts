export const complete = {
  'complete.notification.booking': 'Deine Buchung wurde gesendet!',
}
