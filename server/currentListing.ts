/*
 * Lays what hosts and guests have changed since the start over the seeded listings, which stay as
 * they are. Each call computes a new object from the state, so a change shows in the next call,
 * while an object kept from earlier goes stale.
 */
import { listings, type Listing } from './seed/listings'
import type { ServerState } from './state'

const seededListings = new Map(listings.map((listing) => [listing.id, listing]))

/** Reviews that guests have written since the server started. Hidden until the host has written a review, too. */
export const writtenReviews = (state: ServerState, listingId: string) =>
  state.reviews.filter(
    (review) =>
      review.listingId === listingId &&
      !state.bookings.find(({ id }) => id === review.bookingId)?.owedReviews?.HOST,
  )

/** The listing with its host's changes since the server started, as it applies to new bookings. */
export function currentListing(state: ServerState, known: Listing): Listing {
  // Starts from the seeded listing even if `known` is itself a result of this function: otherwise
  // the written reviews would count twice.
  const listing = seededListings.get(known.id) ?? known
  const changes = state.listingChanges.get(listing.id) ?? {}
  const tiers = changes.attendee_pricing?.tiers ?? listing.tiers
  const policy = state.spaceChanges.get(`space-${listing.id}`)?.cancellation_policy
  const written = writtenReviews(state, listing.id)
  const reviews = listing.reviews + written.length
  // The seeded average times its count gives back the sum of stars. With 4 reviews at 4.5 and a
  // written one of 2 stars, that is 18 + 2 = 20, and 20 / 5 = 4. Without reviews the division is
  // skipped, and the result is 0 rather than NaN.
  const stars = written.reduce((sum, review) => sum + review.stars, listing.stars * listing.reviews)
  return {
    ...listing,
    reviews,
    stars: reviews && Math.round((stars / reviews) * 100) / 100,
    title: changes.title ?? listing.title,
    hourly: changes.prices?.[0].value ?? listing.hourly,
    cleaning: changes.cleaning_fee?.value ?? listing.cleaning,
    dayDiscount: changes.day_rate_discount?.value ?? listing.dayDiscount,
    tiers: changes.attendee_pricing?.obj_state === 'DEACTIVATED' ? [] : tiers,
    rates: state.calendarRates.filter(({ listingId }) => listingId === listing.id),
    policy: policy?.id ?? listing.policy,
    guests: changes.number_guests ?? listing.guests,
    hours: changes.minimum_duration ?? listing.hours,
    isInstantBook: changes.is_instant_book_enabled ?? listing.isInstantBook,
  }
}

/** All listings that can be booked. */
export const currentListings = (state: ServerState) =>
  listings.map((listing) => currentListing(state, listing))

export function findListing(state: ServerState, id = '') {
  const listing = seededListings.get(id)
  return listing && currentListing(state, listing)
}
