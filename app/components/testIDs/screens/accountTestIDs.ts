/**
 * Names the account screen's avatar and, under `rowItems`, its row buttons. `earnBtn` is also the
 * value used on the landing screen.
 */
export const accountTestIDs = {
  userAvatar: 'userAvatar',
  rowItems: {
    mySpacesButton: 'mySpacesBtn',
    addSpaceButton: 'addSpaceBtn',
    boardsButton: 'boardsBtn',
    paymentsButton: 'paymentsBtn',
    earnButton: 'earnBtn',
    helpButton: 'helpBtn',
    notificationButton: 'notificationBtn',
    logOutButton: 'logOutBtn',
    changeServerButton: 'changeServerBtn',
    adminDebugButton: 'adminDebugBtn',
  },
}
