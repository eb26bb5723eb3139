/**
 * Holds the test IDs for managing a booking, nested by card, sheet and receipt part. The depth
 * varies: `guestCancelBooking` and `components.rsvpInfoCard` are IDs themselves, while their
 * neighbours are groups, so turning either into a group breaks code that passes it as a string.
 * `linkBtn` is the value in both bottom sheets and in the credit group, so the value alone doesn't
 * say which link was found.
 */
export const manageBookingTestIDs = {
  components: {
    activityDetails: {
      activityDetailsContainer: 'activityDetailsCnt',
      addOnAmountLabel: 'addOnAmountLbl',
      addOnNameAmountContainer: 'addOnNameAmountCnt',
      addOnNameLabel: 'addOnNameLbl',
    },
    bookingInfoCard: {
      alcoholConsumptionLabel: 'alcoholConsumptionLbl',
      attendeesNumberLabel: 'attendeesNumberLbl',
      hostPhoneNumber: 'hostPhoneNumber',
      listingImage: 'listingImg',
      listingTitle: 'listingTitle',
      messageGuestButton: 'messageGuestBtn',
      messageHostButton: 'messageHostBtn',
    },
    processingBottomSheet: {
      linkButton: 'linkBtn',
    },
    rsvpInfoCard: 'rsvpInfoCard',
    serviceFeeBottomSheet: {
      linkButton: 'linkBtn',
    },
  },
  corvantiaCredit: {
    cancelBookingButton: 'cancelBookingBtn',
    linkButton: 'linkBtn',
    noThanksButton: 'noThanksBtn',
  },
  customOfferBooking: {
    continueUpdateBookingButton: 'continueUpdateBookingBtn',
    updateBookingDetailsTitle: 'updateBookingDetailsTitle',
  },
  guestCancelBooking: 'guestCancelBooking',
  guestReceipt: {
    price: {
      priceSpaceRentalTotalContainer: 'priceSpaceRentalTotalCnt',
    },
    spaceRental: {
      spaceRentalSubtotalContainer: 'spaceRentalSubtotalCnt',
    },
  },
}
