import type { AttendeeTier, ListingDetails } from 'app/records/listings/listingDetails'

type AttendeePricing = ListingDetails['attendee_pricing']
type Tiers = NonNullable<AttendeePricing['tiers']>

const MAX_ATTENDEES = 1000

/** The tiers to choose from. A single one without a price is none: the number of attendees is entered instead. */
export function getTiers(pricing?: AttendeePricing | null): Tiers {
  const tiers = pricing?.tiers ?? []
  return tiers.length > 1 || tiers[0]?.value ? tiers : []
}

/** Whether the hourly price depends on the number of attendees. */
export const hasAttendeePricing = (pricing?: AttendeePricing | null) =>
  pricing?.obj_state === 'ACTIVATED' && getTiers(pricing).length > 0

/** Whether the tier contains this number of attendees. 0 is none, even if a tier begins with it. */
export const isInTier = ({ min, max }: Pick<AttendeeTier, 'min' | 'max'>, attendees: number) =>
  attendees > 0 && min <= attendees && attendees <= max

/** What choosing the tier with this number of attendees sends: its maximum. Without tiers, the number itself. */
export function getChosenAttendees(pricing: AttendeePricing, attendees: number) {
  const tiers = hasAttendeePricing(pricing) ? getTiers(pricing) : []
  return tiers.findLast((tier) => isInTier(tier, attendees))?.max ?? attendees
}

/** The index of the tier that contains the number; 0 if none does. */
export const getTierIndex = (tiers: Tiers, attendees: number) =>
  Math.max(
    0,
    tiers.findIndex((tier) => isInTier(tier, attendees)),
  )

/** The maximum number of attendees that the tiers allow; the server applies that of a single free one, too. */
export function getMostAttendees(pricing?: AttendeePricing | null) {
  const tiers = (pricing?.obj_state === 'ACTIVATED' && pricing.tiers) || []
  return Math.max(0, ...tiers.map(({ max }) => max)) || MAX_ATTENDEES
}
