export const toastMessages = {
  'toast_messages.success.inquiry.body': 'Thanks for sending your inquiry to this host.',
  'toast_messages.success.inquiry.button': 'Done',
  'toast_messages.success.inquiry.title': 'Inquiry has been sent!',
}
