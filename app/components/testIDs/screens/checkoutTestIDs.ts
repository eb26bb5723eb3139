/**
 * Covers the checkout summary, terms and payment choice. `listingImg` and `listingTitle` are also
 * values in the booking management table.
 */
export const checkoutTestIDs = {
  spaceDetailsContainer: 'spaceDetailsCnt',
  listingImage: 'listingImg',
  listingTitle: 'listingTitle',
  listingLocationLabel: 'listingLocationLbl',
  checkoutButton: 'checkoutBtn',
  termsCheckbox: 'termsCheckbox',
  chooseHowToPayContainer: 'chooseHowToPayCnt',
  splitPaymentCheckoutHint: 'splitPaymentCheckoutHint',
}
