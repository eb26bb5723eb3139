import { isRecord } from 'app/basics/isRecord'
import { flag, list, needed, record, text, type Shaped } from 'app/basics/shape'
import { heldProductionDetails } from 'app/services/listings/productionDetails'
import { refuseUnknown } from './refuse'
import { cancellationPolicies } from './seed/policies'
import { between, count, every, oneOf, only, sound } from './shapes'

export const MOST_AN_HOUR = 99_000

/** A record of the named fields, which refuses any other. */
const exactly = ((fields: Parameters<typeof record>[0]) => {
  const shape = record(fields)
  return (value: unknown) => {
    const unknown = isRecord(value) && Object.keys(value).find((key) => !Object.hasOwn(fields, key))
    return unknown ? refuseUnknown(`the field "${unknown}"`, 'server/hostChanges.ts') : shape(value)
  }
}) as typeof record

/** What is switched on and off, with its amount. */
const charge = (most?: number) =>
  sound(
    exactly({
      apply_as: text(),
      obj_state: oneOf('ACTIVATED', 'DEACTIVATED'),
      value: needed(between(0, most)),
    }),
  )

/** What more people cost. */
const tier = exactly({
  min: needed(count(1)),
  max: needed(count(1)),
  value: needed(between(0)),
})

/** What hosts can change of a listing. */
export const listingChanges = exactly({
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
    exactly({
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
export const spaceChanges = exactly({
  title: text(),
  venue_name: text(),
  sqft: sound(between(0)),
  sqm: sound(between(0)),
  getting_there: text(),
  wifi_instructions: text(),
  surveillance_info: exactly({ has_surveillance: flag(false), description: text() }),
  parking_info: exactly({ is_available: flag(false), types: list(text()), description: text() }),
  production_details: exactly(heldProductionDetails),
  cancellation_policy: sound(
    only({ id: needed(oneOf(...cancellationPolicies.map(({ id }) => id))) }),
  ),
})

export type SpaceChanges = Partial<Shaped<typeof spaceChanges>>
