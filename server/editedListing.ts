import { listingRecord } from './answers/listingRecord'
import { currentListing } from './currentListing'
import { inventoryOf } from './inventory'
import type { Listing } from './seed/listings'
import type { ServerState } from './state'

/** What a host has changed of a space. Its listings show it, but for the name that only hosts see. */
const changesOfSpace = (state: ServerState, { id }: Listing) =>
  state.spaceChanges.get(`space-${id}`) ?? {}

/** A listing with all that its host has changed. */
export function editedListing(state: ServerState, listing: Listing) {
  const { title: _nickname, ...ofSpace } = changesOfSpace(state, listing)
  const record = listingRecord(currentListing(state, listing), inventoryOf(state, listing))
  const answers = state.eventAnswers.get(`space-${listing.id}`)
  return {
    ...record,
    ...ofSpace,
    ...(record.event_faq_details && answers && { event_faq_details: answers }),
    ...state.listingChanges.get(listing.id),
  }
}

/** The space that holds it, as its host sees it. */
export function editedSpace(state: ServerState, listing: Listing) {
  const record = editedListing(state, listing)
  return {
    _id: record.parentSpaceId,
    title: listing.title,
    status: 'ACTIVATED',
    street: listing.neighbourhood,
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
    ...changesOfSpace(state, listing),
  }
}
