export const viewProfileTestIDs = {
  emailVerifiedLabel: 'emailVerifiedLbl',
  eventSectionContainer: 'eventSectionCnt',
  joinDateLabel: 'joinDateLbl',
  meetingSectionContainer: 'meetingSectionCnt',
  numberOfReviewsLabel: 'numberOfReviewsLbl',
  phoneVerifiedLabel: 'phoneVerifiedLbl',
  productionSectionContainer: 'productionSectionCnt',
  profileImageIcon: 'profileImageIcon',
  sectionTitle: 'sectionTitle',
  userNameLabel: 'userNameLbl',
  viewReviewsButton: 'viewReviewsBtn',
}
