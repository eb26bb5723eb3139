export const bookings = {
  'bookings.cancel_booking.learn_more': 'Learn more',
  'bookings.cancel_booking.space_rental': 'Space rental',
}
