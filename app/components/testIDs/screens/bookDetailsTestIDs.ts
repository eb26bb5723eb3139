/**
 * Separates messaging the host from messaging the guest, beside the booking management button.
 */
export const bookDetailsTestIDs = {
  messageHostButton: 'messageHostBtn',
  messageGuestButton: 'messageGuestBtn',
  manageBooking: 'manageBookingBtn',
}
