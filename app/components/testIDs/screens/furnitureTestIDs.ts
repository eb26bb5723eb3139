export const furnitureTestIDs = {
  chairsContainer: 'chairsCnt',
  softSeatingContainer: 'softSeatingCnt',
  tablesContainer: 'tablesCnt',
}
