import { isPlainObject } from 'app/basics/isPlainObject'
import { boolean, array, required, object, string, type Infer } from 'app/basics/schema'
import { storedProductionDetails } from 'app/services/listings/productionDetails'
import { throwUnsupported } from './httpErrors'
import { between, count, strictArray, enumOf, strippedObject, optionalField } from './schemas'
import { cancellationPolicies } from './seed/policies'

export const MAX_PER_HOUR = 99_000

/** A record schema that throws for unknown fields. */
const strictRecord = ((fields: Parameters<typeof object>[0]) => {
  const schema = object(fields)
  return (value: unknown) => {
    const unknown =
      isPlainObject(value) && Object.keys(value).find((key) => !Object.hasOwn(fields, key))
    return unknown
      ? throwUnsupported(`the field "${unknown}"`, 'server/hostChanges.ts')
      : schema(value)
  }
}) as typeof object

/** A fee or a discount that hosts can switch on and off. */
const charge = (max?: number) =>
  optionalField(
    strictRecord({
      apply_as: string(),
      obj_state: enumOf('ACTIVATED', 'DEACTIVATED'),
      value: required(between(0, max)),
    }),
  )

/** The hourly surcharge for a range of group sizes. */
const tier = strictRecord({
  min: required(count(1)),
  max: required(count(1)),
  value: required(between(0)),
})

/** The fields of a listing that hosts can change. */
export const listingChanges = strictRecord({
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
    strictRecord({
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
export const spaceChanges = strictRecord({
  title: string(),
  venue_name: string(),
  sqft: optionalField(between(0)),
  sqm: optionalField(between(0)),
  getting_there: string(),
  wifi_instructions: string(),
  surveillance_info: strictRecord({ has_surveillance: boolean(false), description: string() }),
  parking_info: strictRecord({
    is_available: boolean(false),
    types: array(string()),
    description: string(),
  }),
  production_details: strictRecord(storedProductionDetails),
  cancellation_policy: optionalField(
    strippedObject({ id: required(enumOf(...cancellationPolicies.map(({ id }) => id))) }),
  ),
})

export type SpaceChanges = Partial<Infer<typeof spaceChanges>>
