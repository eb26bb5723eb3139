export const accountTestIDs = {
  rowItems: 'rowItems',
  userAvatar: 'userAvatar',
}
