import { getEventFaqListingGate } from 'app/analytics/experiments'
import { parseOrThrow } from 'app/services/server/parseOrThrow'
import { listingResponse, type ListingDetails } from './listingDetails'

/** The subresources of a complete listing. */
export const listingParts = [
  'prices',
  'amenities',
  'images',
  'faq',
  'inventory',
  'ophours',
] as const

/** Converts the server's response to the app's record. Throws if it is no listing. */
export function parseListing(response: unknown): ListingDetails {
  const { event_faq_details, ...listing } = parseOrThrow(listingResponse, response)
  const { ophours, inventory, has_add_ons } = listing
  return {
    ...listing,
    operatingHours: Object.entries(ophours?.operating_hours_by_dow_strings ?? {}).map(
      ([key, [value = '']]) => ({ key, value }),
    ),
    ...(event_faq_details && getEventFaqListingGate() && { eventFaqDetails: event_faq_details }),
    ...(has_add_ons && {
      addOns: inventory,
      // What a host has made for a single offer isn't shown with the listing.
      hasOptionalAddOns: Boolean(
        inventory?.inventory?.some(
          ({ type, visible_on_listing }) => visible_on_listing && type !== 'included',
        ),
      ),
    }),
  }
}
