export const attendeeInviteTestIDs = {
  acceptButton: 'acceptBtn',
  declineButton: 'declineBtn',
  guestImageIcon: 'guestImageIcon',
  guestInviteNameLabel: 'guestInviteNameLbl',
  guestListContainer: 'guestListCnt',
  guestNameLabel: 'guestNameLbl',
  notesLabel: 'notesLbl',
  viewGuestListButton: 'viewGuestListBtn',
}
