/**
 * Tags the panel with a booking's start and its calendar button.
 */
export const bookingDateTimePanelTestIDs = {
  bookingDateTimePanelContainer: 'bookingDateTimePanelCnt',
  startDateLabel: 'startDateLbl',
  startTimeLabel: 'startTimeLbl',
  addToCalendarButton: 'addToCalendarBtn',
}
