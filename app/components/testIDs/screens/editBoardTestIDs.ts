/**
 * Identifies the button that starts editing a board.
 */
export const editBoardTestIDs = {
  editButton: 'editBtn',
}
