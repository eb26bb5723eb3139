import { writeAmount } from 'app/i18n/localized'
import { readNumber } from 'app/i18n/plainNumber'
import type { ListingDetails } from 'app/records/listings/listingDetails'

/** Stands for the price of the first tier, which adds nothing to the hourly rate. */
const ATTENDEE_TIERS_MIN_NOT_APPLICABLE = 'N/A'

/** What a booking for `min` to `max` attendees costs more an hour, as the host edits it. */
export type EditableAttendeeTier = {
  id: number
  min: number
  /** The last tier ends at the guest limit, kept as it was typed. */
  max: number | string
  price: string
  isMinValid: boolean
  isPriceValid: boolean
}

export const isTierValid = ({ isMinValid, isPriceValid }: EditableAttendeeTier) =>
  isMinValid && isPriceValid

const validTier = { isMinValid: true, isPriceValid: true }

/** What the editor starts from: at least the tier that costs nothing more. */
export function getStoredTiers({
  attendee_pricing,
  number_guests,
}: ListingDetails): EditableAttendeeTier[] {
  const price = ATTENDEE_TIERS_MIN_NOT_APPLICABLE
  const stored = attendee_pricing?.tiers
  if (!stored?.length) return [{ ...validTier, id: 0, min: 1, max: number_guests || 1, price }]
  return stored.map(({ min, max, value }, id) => ({
    ...validTier,
    id,
    min,
    max,
    price: id === 0 ? price : writeAmount(value),
  }))
}

/** Below three attendees the first tier would cover fewer than two. */
const LOWEST_PICKED = 3

/** No list is long enough for all counts of a crowd: from 1000 on they are round. */
const stepAt = (count: number) => 10 ** Math.max(Math.floor(Math.log10(count)) - 2, 0)

/** The attendee counts at which a tier can begin: from the lowest towards the guest limit. */
export function getPickerValues(maxGuests: string) {
  const limit = Number(maxGuests) || 0
  const values: string[] = []
  for (let count = LOWEST_PICKED; count > limit; count--) values.push(String(count))
  for (let count = LOWEST_PICKED; count < limit; count += stepAt(count)) values.push(String(count))
  return values
}

/** A tier covers at least two attendee counts, and begins below the guest limit. */
export const isRangeValid = ({ min, max }: EditableAttendeeTier, maxGuests: string) =>
  min < Math.min(Number(max), Number(maxGuests))

/** Every price but the first is above 0 and differs from all others. */
export function checkPrices(tiers: EditableAttendeeTier[]) {
  for (const tier of tiers) {
    const isUnique = tiers.every(({ id, price }) => id === tier.id || price !== tier.price)
    tier.isPriceValid =
      tier.price === ATTENDEE_TIERS_MIN_NOT_APPLICABLE || (isUnique && readNumber(tier.price) > 0)
  }
}
