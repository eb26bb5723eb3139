export const bookDetailsTestIDs = {
  manageBooking: 'manageBooking',
  messageGuestButton: 'messageGuestBtn',
  messageHostButton: 'messageHostBtn',
}
