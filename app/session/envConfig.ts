import {
  record,
  boolean,
  array,
  required,
  number,
  object,
  string,
  type Schema,
  type Infer,
} from 'app/basics/schema'

/** A city that the marketplace serves. */
const metro = object({
  title: string(),
  city: string(),
  country: string(),
  map_center: object({ latitude: required(number()), longitude: required(number()) }),
  place_id: string(),
})

export type Metro = Infer<typeof metro> & { placeId?: string | null }

/** The payment service's publishable keys by country. */
const stripeKeys = object({
  stripe_public_key: string(),
  stripe_us_public_key: string(),
  stripe_ca_public_key: string(),
  stripe_au_public_key: string(),
  stripe_uk_public_key: string(),
  stripe_eu_public_key: string(),
})

export type StripeKeyName = keyof Infer<typeof stripeKeys>

const featureFlags = object({
  is_edit_space_enabled: boolean(),
  is_awards_program_enabled: boolean(),
})

export type FeatureFlags = Infer<typeof featureFlags>

/** The part of the environment response with the settings of the product itself. */
const productSettings = object({ sso_handshake_encoded: string() })

export type ProductSettings = Infer<typeof productSettings>

const areaUnit: Schema<'sqft' | 'sqm' | undefined> = (value) =>
  value === 'sqft' || value === 'sqm' ? value : undefined

export const environment = object({
  uris: object({
    reset_password_uri: string(),
    booking_details_uri: string(),
    add_space_outbound_uri: string(),
  }),
  metros: array(metro),
  stripe: stripeKeys,
  stream_enabled: boolean(),
  stream_key: string(),
  countries: record(object({ units_of_measurement: object({ area: areaUnit }) })),
  active_locales: object({}),
  feature_flags: featureFlags,
  google: object({ google_analytics_token: string() }),
  corvantia: productSettings,
})

/** The server's configuration of the app, as in the response, but with a `placeId` for each metro. */
export type EnvConfig = Omit<Infer<typeof environment>, 'metros' | 'corvantia'> & {
  metros?: Metro[]
}

/** One paragraph comes as a text, several as a list. */
const paragraphs = (value: unknown) => string()(value) ?? array(string())(value)

export const cancellationPolicy = object({
  id: required(string()),
  /** The name that guests see; without one, it is the title. */
  name: string(),
  title: string(),
  description: paragraphs,
})

export type CancellationPolicyRecord = Infer<typeof cancellationPolicy>

/** Something that a guest can search a space for. */
export const searchKeyword = object({
  id: required(string()),
  dropdown: required(string()),
  use_type: string(),
  use_subtype: string(),
})

export type SearchKeyword = Infer<typeof searchKeyword>

/** Something that a space can be booked for; both fields hold the same text. */
export type BookingActivity = { dropdown: string; id: string }

export const namedCategory = object({ id: required(string()), name: string('') })

export type NamedCategory = Infer<typeof namedCategory>
