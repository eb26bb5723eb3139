/**
 * Follows an inquiry to a host from choosing a date to the price breakdown. In the breakdown, the
 * parts of the payout are containers ending in `Cnt`, while `payoutTotal` has no suffix. The two
 * links to all questions differ by value, so a test can choose the footer one.
 */
export const messageHostTestIDs = {
  selectDate: {
    continueMessagingButton: 'continueMessagingBtn',
  },
  eventFaq: {
    viewAll: 'viewAllLnk',
    viewAllFooter: 'viewAllFooterLnk',
  },
  bookingDetails: {
    messageYourHostInput: 'messageYourHostTxt',
    enterOrganizationInput: 'enterOrganizationTxt',
    enterJobTitleInput: 'enterJobTitleTxt',
    sendMessageButton: 'sendMessageBtn',
  },
  inquiryFooter: {
    estimatedTotalLabel: 'estimatedTotalLbl',
    viewPriceBreakdownButton: 'viewPriceBreakdownBtn',
  },
  priceBreakdownBottomSheet: {
    title: 'priceBreakdownTitle',
    payoutSpaceTotalContainer: 'payoutSpaceTotalCnt',
    payoutAddOnsTotalContainer: 'payoutAddOnsTotalCnt',
    payoutGratuityContainer: 'payoutGratuityCnt',
    payoutPrepaidMenuContainer: 'payoutPrepaidMenuCnt',
    payoutCleaningContainer: 'payoutCleaningCnt',
    payoutProcessingContainer: 'payoutProcessingCnt',
    payoutSalesTaxContainer: 'payoutSalesTaxCnt',
    payoutTotal: 'payoutTotal',
  },
}
