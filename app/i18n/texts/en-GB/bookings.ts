export const bookings = {
  'bookings.cancel_booking.learn_more': 'Learn more',
  'bookings.cancel_booking.space_rental': 'Space rental',
  'bookings.cancel_booking.variants.unfavorable_reviews':
    'The guest has several unfavourable reviews',
}
