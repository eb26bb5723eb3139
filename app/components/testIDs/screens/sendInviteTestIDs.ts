/**
 * Separates the invitation link from the booking link and sending button.
 */
export const sendInviteTestIDs = {
  inviteLink: 'inviteLnk',
  bookingDetailsLink: 'bookingDetailsLnk',
  sendInviteButton: 'sendInviteBtn',
}
