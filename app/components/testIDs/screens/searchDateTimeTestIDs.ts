export const searchDateTimeTestIDs = {
  applyButton: 'applyBtn',
  clearButton: 'clearBtn',
  datesToggleButton: 'datesToggleBtn',
  endTimePicker: 'endTimePckr',
  flexibleToggleButton: 'flexibleToggleBtn',
  nextButton: 'nextBtn',
  searchDateTimeBottomSheet: 'searchDateTimeBottomSheet',
  skipTimeButton: 'skipTimeBtn',
  startTimePicker: 'startTimePckr',
  submitDateTimeButton: 'submitDateTimeBtn',
}
