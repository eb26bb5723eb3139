/**
 * Tags the host's own spaces and the dialog for a space's nickname, whose keys carry a long prefix
 * instead of a group. `spaceTitleLbl` and `spaceListingTitleLbl` are two separate labels; the
 * first also occurs in the calendar's space selector.
 */
export const mySpacesTestIDs = {
  title: 'mySpacesTitle',
  spaceListingContainer: 'spaceListingCnt',
  spaceTitleLabel: 'spaceTitleLbl',
  spaceListingAddressLabel: 'spaceListingAddressLbl',
  spaceListingActivityContainer: 'spaceListingActivityCnt',
  spaceLIstingContentContainer: 'spaceLIstingContentCnt',
  spaceListingTitleLabel: 'spaceListingTitleLbl',
  spaceListingActionContainer: 'spaceListingActionCnt',
  spaceListingStatusLabel: 'spaceListingStatusLbl',
  editSpaceModalEditSpaceNicknameLabel: 'editSpaceModalEditSpaceNicknameLbl',
  editSpaceModalEditSpaceNicknameInput: 'editSpaceModalEditSpaceNicknameTxt',
  editSpaceModalEditSpaceNicknameSaveButton: 'editSpaceModalEditSpaceNicknameSaveBtn',
}
