import type { ListingCardModel } from 'app/services/listings/convertListingItemProps'

/** The listing with the price of its shortest booking, if all parts of that price are known. */
export function withShortestBooking(listing: ListingCardModel): ListingCardModel {
  const { minDurationTotal, minDurationHours, minDurationPrice, minDurationFees } = listing.price
  const figures = [minDurationTotal, minDurationHours, minDurationPrice, minDurationFees]
  if (figures.some((figure) => figure == null)) return listing
  const price = {
    ...listing.price,
    total: minDurationTotal as number,
    totalHours: minDurationHours as number,
    subtotal: minDurationPrice as number,
    guestProcessingFee: minDurationFees as number,
  }
  return { ...listing, price }
}
