export const complete = {
  'complete.notification.booking': '¡Tu reserva se ha enviado!',
}
