export const restroomsTestIDs = {
  adaAccessibleRestroomsContainer: 'adaAccessibleRestroomsCnt',
  nursingParentRoomContainer: 'nursingParentRoomCnt',
  restroomsOnSiteContainer: 'restroomsOnSiteCnt',
}
