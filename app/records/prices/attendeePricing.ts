import type { ListingDetails } from 'app/records/listings/listingDetails'

type AttendeePricing = ListingDetails['attendee_pricing']
type Tiers = NonNullable<AttendeePricing['tiers']>

const MAX_ATTENDEES = 1000

/** Whether the hourly price depends on the number of attendees. */
export const hasAttendeePricing = (pricing?: AttendeePricing | null) =>
  pricing?.obj_state === 'ACTIVATED' && Boolean(pricing.tiers?.length)

/** The index of the tier that contains the number; 0 if none does. */
export const getTierIndex = (tiers: Tiers, attendees: number) =>
  Math.max(
    0,
    tiers.findIndex(({ min, max }) => min <= attendees && attendees <= max),
  )

/** The maximum number of attendees that the tiers allow. */
export const getMostAttendees = (tiers: Tiers) =>
  Math.max(0, ...tiers.map(({ max }) => max)) || MAX_ATTENDEES
