export const bookingDateTimePanelTestIDs = {
  addToCalendarButton: 'addToCalendarBtn',
  bookingDateTimePanelContainer: 'bookingDateTimePanelCnt',
  startDateLabel: 'startDateLbl',
  startTimeLabel: 'startTimeLbl',
}
