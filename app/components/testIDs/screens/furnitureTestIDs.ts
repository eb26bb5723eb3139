/**
 * Identifies the containers for tables, chairs and soft seating.
 */
export const furnitureTestIDs = {
  tablesContainer: 'tablesCnt',
  chairsContainer: 'chairsCnt',
  softSeatingContainer: 'softSeatingCnt',
}
