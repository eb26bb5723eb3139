export const createInviteTestIDs = {
  bookingTitleInput: 'bookingTitleTxt',
}
