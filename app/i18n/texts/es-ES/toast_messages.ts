export const toastMessages = {
  'toast_messages.success.inquiry.body': 'Gracias por enviar tu consulta a este anfitrión.',
  'toast_messages.success.inquiry.button': 'Listo',
  'toast_messages.success.inquiry.title': '¡Tu consulta se ha enviado!',
}
