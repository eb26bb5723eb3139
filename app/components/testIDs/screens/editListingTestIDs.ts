/**
 * Groups the listing editor's time pickers, keeping the custom start and end apart.
 */
export const editListingTestIDs = {
  linkButton: 'linkBtn',
  timePicker: {
    startAfterTimePicker: 'startAfterTimePicker',
    startCustomTimePicker: 'startCustomTimePicker',
    endCustomTimePicker: 'endCustomTimePicker',
  },
}
