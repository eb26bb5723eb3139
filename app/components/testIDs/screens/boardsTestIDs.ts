/**
 * Identifies the boards list, its title and the button for exploring.
 */
export const boardsTestIDs = {
  boardsListContainer: 'boardsListContainer',
  boardsTitle: 'boardsTitle',
  exploringButton: 'exploringBtn',
}
