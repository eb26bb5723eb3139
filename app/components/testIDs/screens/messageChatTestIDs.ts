/**
 * Identifies the chat action sheet's buttons for listing, booking and profile.
 */
export const messageChatTestIDs = {
  components: {
    actionsSheet: {
      viewListingButton: 'viewListingBtn',
      manageBookingButton: 'manageBookingBtn',
      viewProfileButton: 'viewProfileBtn',
    },
  },
}
