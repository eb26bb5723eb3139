export const hostCalendar = {
  'host_calendar.availability.available': 'partially-booked',
  'host_calendar.availability.partially_booked': 'fully-booked',
}
