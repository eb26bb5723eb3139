export const toastMessages = {
  'toast_messages.success.inquiry.button': 'Listo',
}
