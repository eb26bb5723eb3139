import { formatAmountForInput } from 'app/i18n/localized'
import { parseNumber } from 'app/i18n/plainNumber'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import { getTiers } from 'app/records/prices/attendeePricing'
import type { Stored } from 'app/services/forms/defaults'

/** The price of the first tier, which has no extra charge. */
const ATTENDEE_TIERS_MIN_NOT_APPLICABLE = 'N/A'

/**
 * The extra charge per hour for `min` attendees or more, as the host edits it. A tier ends where the next one begins,
 * and the last one at the guest limit.
 */
type EditableAttendeeTier = {
  min: number
  price: string
  /** The tier as it is stored. The server accepts some tiers that hosts can't create here. */
  stored?: { min: number; max: string; price: string }
}

export type EditedAttendeePricing = {
  /** The guest limit. */
  maxGuests: string
  tiers: EditableAttendeeTier[]
  /** Tiers with prices are active and end at the guest limit. If undefined, Save stores them even unchanged. */
  areTiersActive?: boolean
}

/** A listing without tiers shows a single one without an extra charge. */
export const defaultPricing: EditedAttendeePricing = {
  maxGuests: '',
  tiers: [{ min: 1, price: ATTENDEE_TIERS_MIN_NOT_APPLICABLE }],
  areTiersActive: true,
}

export function readAttendeePricing({
  attendee_pricing,
  number_guests,
}: ListingDetails): Stored<EditedAttendeePricing> {
  const stored = attendee_pricing.tiers ?? []
  const maxGuests = String(number_guests || (stored.at(-1)?.max ?? ''))
  const tiers = stored.map(({ min, value }, index) => {
    const price = index === 0 ? ATTENDEE_TIERS_MIN_NOT_APPLICABLE : formatAmountForInput(value)
    return { min, price, stored: { min, max: getEnd(stored, index, maxGuests), price } }
  })
  const isActive = attendee_pricing.obj_state === 'ACTIVATED'
  // The guest limit may have been saved without the tiers, or never. Without prices there is nothing to activate.
  const areTiersActive = getTiers(attendee_pricing).length
    ? isActive && stored.at(-1)?.max === number_guests
    : !isActive
  return {
    maxGuests,
    tiers: tiers.length ? tiers : defaultPricing.tiers,
    areTiersActive: areTiersActive || undefined,
  }
}

const getEnd = (tiers: { min: number }[], index: number, maxGuests: string) =>
  index < tiers.length - 1 ? String(tiers[index + 1].min - 1) : maxGuests

/** The tiers with their upper limits, and whether they are valid. */
export function toTierRows({ tiers, maxGuests }: EditedAttendeePricing) {
  const arePricesStored = tiers.every(({ price, stored }) => price === stored?.price)
  return tiers.map(({ stored, ...tier }, index) => {
    const max = getEnd(tiers, index, maxGuests)
    const isRangeStored = tier.min === stored?.min && max === stored.max
    const minCount = isRangeStored ? 1 : 2
    const hasOwnPrice = tiers.every(({ price }, other) => other === index || price !== tier.price)
    return {
      ...tier,
      max,
      /** The tier covers at least two attendee counts within the guest limit, or one if it is stored like that. */
      isMinValid:
        tiers.length === 1 || tier.min + minCount - 1 <= Math.min(Number(max), Number(maxGuests)),
      isPriceValid: index === 0 || arePricesStored || (hasOwnPrice && parseNumber(tier.price) > 0),
    }
  })
}

export type TierRow = ReturnType<typeof toTierRows>[number]

export const isTierValid = ({ isMinValid, isPriceValid }: TierRow) => isMinValid && isPriceValid

/** If the second tier began below 3, the first one would cover fewer than two attendee counts. */
const MIN_TIER_START = 3

/** Keeps the list of counts short: from 1000 on it has only every tenth, from 10,000 on every hundredth, … */
const stepAt = (count: number) => 10 ** Math.max(Math.floor(Math.log10(count)) - 2, 0)

/** The attendee counts at which a tier can begin: from the lowest towards the guest limit. */
export function getPickerValues(maxGuests: string) {
  const limit = Number(maxGuests) || 0
  const values: string[] = []
  for (let count = MIN_TIER_START; count > limit; count--) values.push(String(count))
  for (let count = MIN_TIER_START; count < limit; count += stepAt(count)) values.push(String(count))
  return values
}
