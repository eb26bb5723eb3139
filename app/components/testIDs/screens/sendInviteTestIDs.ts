export const sendInviteTestIDs = {
  bookingDetailsLink: 'bookingDetailsLink',
  inviteLink: 'inviteLink',
  sendInviteButton: 'sendInviteBtn',
}
