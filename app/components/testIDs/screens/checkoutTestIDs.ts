export const checkoutTestIDs = {
  listingImage: 'listingImg',
  listingLocationLabel: 'listingLocationLbl',
  listingTitle: 'listingTitle',
  spaceDetailsContainer: 'spaceDetailsCnt',
}
