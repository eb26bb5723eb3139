export const messageHostTestIDs = {
  bookingDetails: {
    enterJobTitleInput: 'enterJobTitleTxt',
    enterOrganizationInput: 'enterOrganizationTxt',
    messageYourHostInput: 'messageYourHostTxt',
    sendMessageButton: 'sendMessageBtn',
  },
  eventFaq: {
    viewAll: 'viewAll',
    viewAllFooter: 'viewAllFooter',
  },
  inquiryFooter: {
    estimatedTotalLabel: 'estimatedTotalLbl',
    viewPriceBreakdownButton: 'viewPriceBreakdownBtn',
  },
  priceBreakdownBottomSheet: {
    payoutCleaningContainer: 'payoutCleaningCnt',
    payoutGratuityContainer: 'payoutGratuityCnt',
    payoutProcessingContainer: 'payoutProcessingCnt',
    payoutSalesTaxContainer: 'payoutSalesTaxCnt',
    payoutSpaceTotalContainer: 'payoutSpaceTotalCnt',
    payoutTotal: 'payoutTotal',
    title: 'title',
  },
  selectDate: {
    continueMessagingButton: 'continueMessagingBtn',
  },
}
