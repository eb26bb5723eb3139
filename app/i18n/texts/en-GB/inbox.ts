export const inbox = {
  'inbox.inbox_cta.cancellation_details': 'Cancellation details',
}
