export const complete = {
  'complete.notification.booking': 'Votre réservation a été envoyée !',
}
