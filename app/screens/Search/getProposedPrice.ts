import type { SearchHit } from 'app/records/search/searchSlice'

/**
 * The price of the hours that a listing proposes. If it takes more than the searched hours, the server adds the price of
 * its minimum. That counts only if nobody has turned the hours.
 */
export function getProposedPrice(
  pricing: SearchHit['detailed_pricing'],
  isPreselected = false,
): SearchHit['detailed_pricing'] {
  const {
    min_duration_hours,
    min_duration_price,
    min_duration_fees,
    min_duration_total,
    ...price
  } = pricing ?? {}
  const hours = min_duration_hours ?? 0
  const isBelowMinimum = !!price.total_hours && price.total_hours < hours
  if (!isBelowMinimum) return pricing
  if (!isPreselected || !min_duration_total) return price
  const subtotal = min_duration_price ?? 0
  const fee = min_duration_fees ?? 0
  // A day rate may apply only to the minimum.
  const discount = subtotal + (price.cleaning_fee ?? 0) + fee - min_duration_total
  return {
    ...price,
    min_duration_hours,
    booking_rate: subtotal / hours,
    total_hours: hours,
    subtotal,
    discount,
    discount_percent: Math.round((discount / subtotal) * 100),
    guest_processing_fee: fee,
    total: min_duration_total,
  }
}
