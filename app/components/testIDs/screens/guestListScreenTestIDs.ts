export const guestListScreenTestIDs = {
  guestAcceptedLabel: 'guestAcceptedLbl',
  guestImageIcon: 'guestImageIcon',
  guestListContainer: 'guestListCnt',
  guestListHeader: 'guestListHeader',
  guestNameLabel: 'guestNameLbl',
  organizerLabel: 'organizerLbl',
}
