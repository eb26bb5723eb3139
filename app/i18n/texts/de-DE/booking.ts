export const booking = {
  'booking.date_and_time.weekdays.f': 'F',
  'booking.date_and_time.weekdays.m': 'M',
  'booking.date_and_time.weekdays.sat': 'S',
  'booking.date_and_time.weekdays.sun': 'S',
  'booking.date_and_time.weekdays.thu': 'D',
  'booking.date_and_time.weekdays.tue': 'D',
  'booking.date_and_time.weekdays.w': 'M',
}
