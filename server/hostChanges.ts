import { isRecord } from 'app/basics/isRecord'
import { flag, list, required, record, text, type Infer } from 'app/basics/schema'
import { storedProductionDetails } from 'app/services/listings/productionDetails'
import { throwUnsupported } from './httpErrors'
import { between, count, strictList, enumOf, strippedRecord, optionalField } from './schemas'
import { cancellationPolicies } from './seed/policies'

export const MAX_PER_HOUR = 99_000

/** A record schema that throws for unknown fields. */
const strictRecord = ((fields: Parameters<typeof record>[0]) => {
  const schema = record(fields)
  return (value: unknown) => {
    const unknown = isRecord(value) && Object.keys(value).find((key) => !Object.hasOwn(fields, key))
    return unknown
      ? throwUnsupported(`the field "${unknown}"`, 'server/hostChanges.ts')
      : schema(value)
  }
}) as typeof record

/** A fee or a discount that hosts can switch on and off. */
const charge = (most?: number) =>
  optionalField(
    strictRecord({
      apply_as: text(),
      obj_state: enumOf('ACTIVATED', 'DEACTIVATED'),
      value: required(between(0, most)),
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
  title: text(),
  description: text(),
  rules: text(),
  min_age: optionalField(count(0)),
  minimum_duration: optionalField(between(1, 12)),
  number_guests: optionalField(count(1)),
  is_instant_book_enabled: flag(),
  cleaning_fee: charge(),
  day_rate_discount: charge(100),
  attendee_pricing: optionalField(
    strictRecord({
      apply_as: text(),
      obj_state: enumOf('ACTIVATED', 'DEACTIVATED'),
      tiers: required(strictList(tier)),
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
  title: text(),
  venue_name: text(),
  sqft: optionalField(between(0)),
  sqm: optionalField(between(0)),
  getting_there: text(),
  wifi_instructions: text(),
  surveillance_info: strictRecord({ has_surveillance: flag(false), description: text() }),
  parking_info: strictRecord({
    is_available: flag(false),
    types: list(text()),
    description: text(),
  }),
  production_details: strictRecord(storedProductionDetails),
  cancellation_policy: optionalField(
    strippedRecord({ id: required(enumOf(...cancellationPolicies.map(({ id }) => id))) }),
  ),
})

export type SpaceChanges = Partial<Infer<typeof spaceChanges>>
