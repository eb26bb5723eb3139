/**
 * Tags the guest list; `guestNameLbl`, `guestImageIcon` and `guestListCnt` are shared with the
 * attendee invitation.
 */
export const guestListScreenTestIDs = {
  guestListHeader: 'guestListHeader',
  guestListContainer: 'guestListCnt',
  guestImageIcon: 'guestImageIcon',
  guestNameLabel: 'guestNameLbl',
  organizerLabel: 'organizerLbl',
  guestAcceptedLabel: 'guestAcceptedLbl',
}
