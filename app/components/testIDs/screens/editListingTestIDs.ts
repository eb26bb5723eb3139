export const editListingTestIDs = {
  linkButton: 'linkBtn',
  timePicker: 'timePicker',
}
