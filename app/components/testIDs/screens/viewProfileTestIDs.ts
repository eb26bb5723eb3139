/**
 * Labels a viewed profile: who the user is, which contacts are verified and their reviews.
 * Meetings, events and productions have separate containers, while `sectionTitle` names no
 * particular one.
 */
export const viewProfileTestIDs = {
  profileImageIcon: 'profileImageIcon',
  userNameLabel: 'userNameLbl',
  joinDateLabel: 'joinDateLbl',
  emailVerifiedLabel: 'emailVerifiedLbl',
  phoneVerifiedLabel: 'phoneVerifiedLbl',
  numberOfReviewsLabel: 'numberOfReviewsLbl',
  meetingSectionContainer: 'meetingSectionCnt',
  eventSectionContainer: 'eventSectionCnt',
  productionSectionContainer: 'productionSectionCnt',
  sectionTitle: 'sectionTitle',
  viewReviewsButton: 'viewReviewsBtn',
}
