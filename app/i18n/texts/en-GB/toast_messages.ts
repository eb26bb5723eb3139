export const toastMessages = {
  'toast_messages.success.inquiry.body': 'Thanks for sending your enquiry to this host.',
  'toast_messages.success.inquiry.title': 'Enquiry has been sent!',
}
