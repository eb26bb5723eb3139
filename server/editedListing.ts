/*
 * Merges a listing with two sets of its host's changes: those of the listing, stored under its id,
 * and those of its space, stored under `space-` and the id. Later spreads win, so the order within
 * each object decides which value is shown. `accessOf` reads the directions and Wi-Fi, and the
 * other two functions leave them out of the space's changes.
 */
import { currentListing } from './currentListing'
import { inventoryFor } from './inventory'
import { listingRecord } from './responses/listingRecord'
import type { Listing } from './seed/listings'
import { arrivals, wifis } from './seed/listingTexts'
import type { ServerState } from './state'

const changesOfSpace = (state: ServerState, { id }: Listing) =>
  state.spaceChanges.get(`space-${id}`) ?? {}

/** Directions and Wi-Fi. Only for the host, and for confirmed bookings. */
export function accessOf(state: ServerState, listing: Listing) {
  const { getting_there, wifi_instructions } = changesOfSpace(state, listing)
  // The id picks the text, so a listing keeps the same one on every call: with 3 texts, 10000 % 3
  // = 1 gives the second. The id must be numeric.
  const pick = (texts: string[]) => texts[Number(listing.id) % texts.length]
  return {
    getting_there: getting_there ?? pick(arrivals),
    wifi_instructions: wifi_instructions ?? pick(wifis),
  }
}

/** A listing with its host's changes, as this user sees it, but without the space's title, directions and Wi-Fi. */
export function editedListing(state: ServerState, listing: Listing, userId?: string) {
  const { title, getting_there, wifi_instructions, ...ofSpace } = changesOfSpace(state, listing)
  const record = listingRecord(
    currentListing(state, listing),
    inventoryFor(state, listing, userId),
    state.profiles.get(listing.ownerId),
  )
  const answers = state.eventAnswers.get(`space-${listing.id}`)
  // The listing's own changes come last and override fields of the same name from the record, the
  // space and the answers.
  return {
    ...record,
    ...ofSpace,
    ...(record.event_faq_details && answers && { event_faq_details: answers }),
    ...state.listingChanges.get(listing.id),
  }
}

/** The space of a listing, titled with the host's own name for it. */
export function editedSpace(state: ServerState, listing: Listing) {
  const record = editedListing(state, listing)
  // Unlike above, `title` stays in `ofSpace`, so a title stored for the space replaces `nickname`.
  const { getting_there, wifi_instructions, ...ofSpace } = changesOfSpace(state, listing)
  return {
    _id: record.parentSpaceId,
    title: listing.nickname,
    status: 'ACTIVATED',
    street: listing.street,
    latitude: listing.location.lat,
    longitude: listing.location.lon,
    metro: listing.metro.title,
    ownerId: listing.ownerId,
    city: record.city,
    state: record.state,
    country: record.country,
    sqft: record.sqft,
    sqm: record.sqm,
    cancellation_policy: record.cancellation_policy,
    surveillance_info: record.surveillance_info,
    parking_info: record.parking_info,
    production_details: record.production_details,
    ...ofSpace,
  }
}
