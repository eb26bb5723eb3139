export const booking = {
  'booking.date_and_time.weekdays.f': 'V',
  'booking.date_and_time.weekdays.m': 'L',
  'booking.date_and_time.weekdays.sat': 'S',
  'booking.date_and_time.weekdays.sun': 'D',
  'booking.date_and_time.weekdays.thu': 'J',
  'booking.date_and_time.weekdays.tue': 'M',
  'booking.date_and_time.weekdays.w': 'X',
}
