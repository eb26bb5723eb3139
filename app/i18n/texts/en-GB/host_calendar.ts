export const hostCalendar = {
  'host_calendar.text.inquiry': 'Enquiry',
  'host_calendar.text.inquiry_from': 'Enquiry from {0}',
}
