export const toastMessages = {
  'toast_messages.success.inquiry.body':
    'Danke, dass du diesem Gastgeber eine Anfrage gesendet hast.',
  'toast_messages.success.inquiry.button': 'Fertig',
  'toast_messages.success.inquiry.title': 'Anfrage wurde gesendet!',
}
