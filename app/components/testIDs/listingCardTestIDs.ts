import { preprocessTestIDs } from './resolveTestID'

/** The listing card's test IDs, already resolved. */
export const listingCardTestIDs = preprocessTestIDs({
  listingCard: {
    container: 'listingCardCnt',
    notFilledInHeartIcon: 'notFilledInHeartIcon',
    filledInHeartIcon: 'filledInHeartIcon',
    title: 'listingCardTitleLbl',
    background: 'listingCardBg',
    rating: 'listingRating',
    ratingLabel: 'listingRatingLbl',
    numberOfGuestsLabel: 'numberOfGuestLbl',
    priceContainer: 'listingPriceCnt',
    priceAmountLabel: 'listingPriceAmountLbl',
    zone1: 'listingCardZone1',
    zone2A: 'listingCardZone2A',
    zone2B: 'listingCardZone2B',
    zone3: 'listingCardZone3',
    zone3B: 'listingCardZone3B',
    tlZone: 'listingCardTLZone',
    trZone: 'listingCardTRZone',
    blZone: 'listingCardBLZone',
    brZone: 'listingCardBRZone',
  },
})
