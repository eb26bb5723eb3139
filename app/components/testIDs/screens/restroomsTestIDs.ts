/**
 * Identifies the containers for restrooms, accessible restrooms and the nursing room.
 */
export const restroomsTestIDs = {
  restroomsOnSiteContainer: 'restroomsOnSiteCnt',
  adaAccessibleRestroomsContainer: 'adaAccessibleRestroomsCnt',
  nursingParentRoomContainer: 'nursingParentRoomCnt',
}
