/**
 * Labels the search by date and time: the toggle between dates and flexible, the two time pickers,
 * and separate buttons to skip, apply or submit.
 */
export const searchDateTimeTestIDs = {
  datesToggleButton: 'datesToggleBtn',
  flexibleToggleButton: 'flexibleToggleBtn',
  clearButton: 'clearBtn',
  applyButton: 'applyBtn',
  nextButton: 'nextBtn',
  searchDateTimeBottomSheet: 'searchDateTimeBottomSheet',
  startTimePicker: 'startTimePckr',
  endTimePicker: 'endTimePckr',
  skipTimeButton: 'skipTimeBtn',
  submitDateTimeButton: 'submitDateTimeBtn',
}
