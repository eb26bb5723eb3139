import { heldProductionDetails } from 'app/services/listings/productionDetails'
import { flag, list, needed, text, type Shaped } from 'app/services/values/shape'
import { cancellationPolicies } from './seed/policies'
import { between, count, every, oneOf, only, sound } from './shapes'

export const MOST_AN_HOUR = 99_000

/** What is switched on and off, with its amount. */
const charge = (most?: number) =>
  sound(
    only({
      apply_as: text(),
      obj_state: oneOf('ACTIVATED', 'DEACTIVATED'),
      value: needed(between(0, most)),
    }),
  )

/** What more people cost. */
const tier = only({
  min: needed(count(1)),
  max: needed(count(1)),
  value: needed(between(0)),
})

/** What hosts can change of a listing. */
export const listingChanges = only({
  title: text(),
  description: text(),
  rules: text(),
  min_age: sound(count(0)),
  minimum_duration: sound(between(1, 12)),
  number_guests: sound(count(1)),
  is_instant_book_enabled: flag(),
  cleaning_fee: charge(),
  day_rate_discount: charge(100),
  attendee_pricing: sound(
    only({
      apply_as: text(),
      obj_state: oneOf('ACTIVATED', 'DEACTIVATED'),
      tiers: needed(every(tier)),
    }),
  ),
})

/** Prices and amenities have addresses of their own. */
export type ListingChanges = Partial<Shaped<typeof listingChanges>> & {
  prices?: { _id?: string; type?: string; value: number; currency?: string }[]
  amenities?: { _id: string; name: string }[]
}

/** What they can change of a space, for all its listings. */
export const spaceChanges = only({
  title: text(),
  venue_name: text(),
  sqft: sound(between(0)),
  sqm: sound(between(0)),
  getting_there: text(),
  wifi_instructions: text(),
  surveillance_info: only({ has_surveillance: flag(false), description: text() }),
  parking_info: only({ is_available: flag(false), types: list(text()), description: text() }),
  production_details: only(heldProductionDetails),
  cancellation_policy: sound(
    only({ id: needed(oneOf(...cancellationPolicies.map(({ id }) => id))) }),
  ),
})

export type SpaceChanges = Partial<Shaped<typeof spaceChanges>>
