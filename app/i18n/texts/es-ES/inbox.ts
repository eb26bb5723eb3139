export const inbox = {
  'inbox.bookings_insurance.learn_more': 'Más información',
}
