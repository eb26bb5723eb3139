import {
  dictionary,
  flag,
  list,
  required,
  number,
  record,
  text,
  type Schema,
  type Infer,
} from 'app/basics/schema'

/** A city that the marketplace serves. */
const metro = record({
  title: text(),
  city: text(),
  country: text(),
  map_center: record({ latitude: required(number()), longitude: required(number()) }),
  place_id: text(),
})

export type Metro = Infer<typeof metro> & { placeId?: string | null }

/** The payment service's publishable keys by country. */
const stripeKeys = record({
  stripe_public_key: text(),
  stripe_us_public_key: text(),
  stripe_ca_public_key: text(),
  stripe_au_public_key: text(),
  stripe_uk_public_key: text(),
  stripe_eu_public_key: text(),
})

export type StripeKeyName = keyof Infer<typeof stripeKeys>

const featureFlags = record({
  is_edit_space_enabled: flag(),
  is_awards_program_enabled: flag(),
})

export type FeatureFlags = Infer<typeof featureFlags>

/** The part of the environment response with the settings of the product itself. */
const productSettings = record({ sso_handshake_encoded: text() })

export type ProductSettings = Infer<typeof productSettings>

const areaUnit: Schema<'sqft' | 'sqm' | undefined> = (value) =>
  value === 'sqft' || value === 'sqm' ? value : undefined

export const environment = record({
  uris: record({
    reset_password_uri: text(),
    booking_details_uri: text(),
    add_space_outbound_uri: text(),
  }),
  metros: list(metro),
  stripe: stripeKeys,
  stream_enabled: flag(),
  stream_key: text(),
  countries: dictionary(record({ units_of_measurement: record({ area: areaUnit }) })),
  active_locales: record({}),
  feature_flags: featureFlags,
  google: record({ google_analytics_token: text() }),
  corvantia: productSettings,
})

/** The server's configuration of the app, as in the response, but with a `placeId` for each metro. */
export type EnvConfig = Omit<Infer<typeof environment>, 'metros' | 'corvantia'> & {
  metros?: Metro[]
}

/** One paragraph comes as a text, several as a list. */
const paragraphs = (value: unknown) => text()(value) ?? list(text())(value)

export const cancellationPolicy = record({
  id: required(text()),
  /** The name that guests see; without one, it is the title. */
  name: text(),
  title: text(),
  description: paragraphs,
})

export type CancellationPolicyRecord = Infer<typeof cancellationPolicy>

/** Something that a guest can search a space for. */
export const searchKeyword = record({
  id: required(text()),
  dropdown: required(text()),
  use_type: text(),
  use_subtype: text(),
})

export type SearchKeyword = Infer<typeof searchKeyword>

/** Something that a space can be booked for; both fields hold the same text. */
export type BookingActivity = { dropdown: string; id: string }

export const namedCategory = record({ id: required(text()), name: text('') })

export type NamedCategory = Infer<typeof namedCategory>
