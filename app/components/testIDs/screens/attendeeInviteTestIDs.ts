/**
 * Tags the invitation an attendee answers. `guestListCnt`, `guestImageIcon` and `guestNameLbl` are
 * also values in the guest list table.
 */
export const attendeeInviteTestIDs = {
  acceptButton: 'acceptBtn',
  declineButton: 'declineBtn',
  guestNameLabel: 'guestNameLbl',
  notesLabel: 'notesLbl',
  guestListContainer: 'guestListCnt',
  guestImageIcon: 'guestImageIcon',
  guestInviteNameLabel: 'guestInviteNameLbl',
  viewGuestListButton: 'viewGuestListBtn',
}
