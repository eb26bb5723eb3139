import { formatAmountForInput } from 'app/i18n/localized'
import { parseNumber } from 'app/i18n/plainNumber'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import { hasAttendeePricing } from 'app/records/prices/attendeePricing'
import type { Stored } from 'app/services/forms/defaults'

/** Stands for the price of the first tier, which adds nothing to the hourly rate. */
const ATTENDEE_TIERS_MIN_NOT_APPLICABLE = 'N/A'

/**
 * What a booking for `min` attendees or more costs more an hour, as the host edits it. A tier ends where the next
 * one begins, and the last one at the guest limit.
 */
type EditableAttendeeTier = {
  min: number
  price: string
  /** As the server holds it. It may have accepted more than hosts can choose here. */
  stored?: { min: number; max: string; price: string }
}

export type EditedAttendeePricing = {
  /** The guest limit. */
  maxGuests: string
  tiers: EditableAttendeeTier[]
  /** Guests pay by these tiers, up to the guest limit. */
  areInForce?: boolean
}

/** A listing without tiers has one that costs nothing more. */
export const usualPricing: EditedAttendeePricing = {
  maxGuests: '',
  tiers: [{ min: 1, price: ATTENDEE_TIERS_MIN_NOT_APPLICABLE }],
  areInForce: true,
}

export function readAttendeePricing({
  attendee_pricing,
  number_guests,
}: ListingDetails): Stored<EditedAttendeePricing> {
  const stored = attendee_pricing.tiers ?? []
  const maxGuests = String(number_guests || (stored.at(-1)?.max ?? ''))
  const tiers = stored.map(({ min, value }, place) => {
    const price = place === 0 ? ATTENDEE_TIERS_MIN_NOT_APPLICABLE : formatAmountForInput(value)
    return { min, price, stored: { min, max: getEnd(stored, place, maxGuests), price } }
  })
  // The limit may have been changed alone, or never stored.
  const areInForce = hasAttendeePricing(attendee_pricing) && stored.at(-1)?.max === number_guests
  return {
    maxGuests,
    tiers: tiers.length ? tiers : undefined,
    areInForce: areInForce || undefined,
  }
}

const getEnd = (tiers: { min: number }[], place: number, maxGuests: string) =>
  place < tiers.length - 1 ? String(tiers[place + 1].min - 1) : maxGuests

/** The tiers with their ends, and with what is wrong about them. */
export function toTierRows({ tiers, maxGuests }: EditedAttendeePricing) {
  const arePricesStored = tiers.every(({ price, stored }) => price === stored?.price)
  return tiers.map(({ stored, ...tier }, place) => {
    const max = getEnd(tiers, place, maxGuests)
    const isRangeStored = tier.min === stored?.min && max === stored.max
    const fewest = isRangeStored ? 1 : 2
    const hasOwnPrice = tiers.every(({ price }, other) => other === place || price !== tier.price)
    return {
      ...tier,
      max,
      /** The tier covers at least two attendee counts, and begins below the guest limit. */
      isMinValid:
        tiers.length === 1 || tier.min + fewest - 1 <= Math.min(Number(max), Number(maxGuests)),
      isPriceValid: place === 0 || arePricesStored || (hasOwnPrice && parseNumber(tier.price) > 0),
    }
  })
}

export type TierRow = ReturnType<typeof toTierRows>[number]

export const isTierValid = ({ isMinValid, isPriceValid }: TierRow) => isMinValid && isPriceValid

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
