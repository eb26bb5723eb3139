import { boolean, array, required, string, type Infer } from 'app/basics/schema'
import { storedProductionDetails } from 'app/services/listings/productionDetails'
import {
  between,
  count,
  strictArray,
  strictObjectIn,
  enumOf,
  strippedObject,
  optionalField,
} from './schemas'
import { cancellationPolicies } from './seed/policies'

export const MAX_PER_HOUR = 99_000

const strictObject = strictObjectIn('server/hostChanges.ts')

/** A fee or a discount that hosts can switch on and off. */
const charge = (max?: number) =>
  optionalField(
    strictObject({
      apply_as: string(),
      obj_state: enumOf('ACTIVATED', 'DEACTIVATED'),
      value: required(between(0, max)),
    }),
  )

/** The hourly surcharge for a range of group sizes. */
const tier = strictObject({
  min: required(count(1)),
  max: required(count(1)),
  value: required(between(0)),
})

/** The fields of a listing that hosts can change. */
export const listingChanges = strictObject({
  title: string(),
  description: string(),
  rules: string(),
  min_age: optionalField(count(0)),
  minimum_duration: optionalField(between(1, 12)),
  number_guests: optionalField(count(1)),
  is_instant_book_enabled: boolean(),
  cleaning_fee: charge(),
  day_rate_discount: charge(100),
  attendee_pricing: optionalField(
    strictObject({
      apply_as: string(),
      obj_state: enumOf('ACTIVATED', 'DEACTIVATED'),
      tiers: required(strictArray(tier)),
    }),
  ),
})

/** Prices and amenities have endpoints of their own. */
export type ListingChanges = Partial<Infer<typeof listingChanges>> & {
  prices?: { _id?: string; type?: string; value: number; currency?: string }[]
  amenities?: { _id: string; name: string }[]
}

/** The fields of a space that hosts can change, for all its listings. */
export const spaceChanges = strictObject({
  title: string(),
  venue_name: string(),
  sqft: optionalField(between(0)),
  sqm: optionalField(between(0)),
  getting_there: string(),
  wifi_instructions: string(),
  surveillance_info: strictObject({ has_surveillance: boolean(false), description: string() }),
  parking_info: strictObject({
    is_available: boolean(false),
    types: array(string()),
    description: string(),
  }),
  production_details: strictObject(storedProductionDetails),
  cancellation_policy: optionalField(
    strippedObject({ id: required(enumOf(...cancellationPolicies.map(({ id }) => id))) }),
  ),
})

export type SpaceChanges = Partial<Infer<typeof spaceChanges>>
