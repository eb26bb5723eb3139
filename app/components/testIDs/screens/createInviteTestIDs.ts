/**
 * Labels the invitation form; the guest time has separate IDs for its picker and its label.
 */
export const createInviteTestIDs = {
  bookingTitleInput: 'bookingTitleTxt',
  guestTimePicker: 'guestTimePckr',
  guestTimeLabel: 'guestTimeLbl',
  personalNoteInput: 'personalNoteTxt',
  laterLink: 'laterLnk',
  saveAndPreviewButton: 'saveAndPreviewBtn',
}
