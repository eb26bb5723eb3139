/**
 * Separates the image toggle's container from the button inside its group.
 */
export const imageToggleTestIDs = {
  imageToggleContainer: 'imageToggleCnt',
  imageToggleButton: 'imageToggleBtn',
}
