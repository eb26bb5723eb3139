/** A city that the marketplace serves. */
export type Metro = {
  title?: string
  city?: string
  country?: string
  map_center?: { latitude: number; longitude: number }
  place_id?: string
  placeId?: string | null
}

/** How the server configures the app, kept as it was sent but for the metros' placeId. */
export type EnvConfig = {
  uris?: {
    reset_password_uri?: string
    booking_details_uri?: string
    add_space_outbound_uri?: string
  }
  metros?: Metro[]
  /** The payment service's publishable keys by country. */
  stripe?: Partial<Record<StripeKeyName, string>>
  stream_enabled?: boolean
  stream_key?: string
  countries?: Record<string, { units_of_measurement?: { area?: 'sqft' | 'sqm' } }>
  active_locales?: Record<string, unknown>
  feature_flags?: FeatureFlags
  google?: { google_analytics_token?: string }
}

export type StripeKeyName =
  | 'stripe_public_key'
  | 'stripe_us_public_key'
  | 'stripe_ca_public_key'
  | 'stripe_au_public_key'
  | 'stripe_uk_public_key'
  | 'stripe_eu_public_key'

export type FeatureFlags = {
  is_edit_space_enabled?: boolean
  is_awards_program_enabled?: boolean
}

/** The block of the environment answer with the product's own settings. */
export type ProductSettings = { sso_handshake_encoded?: string }

export type CancellationPolicy = {
  id: string
  title?: string
  description?: string
} & Record<string, unknown>

/** Something that a guest can search a space for. */
export type SearchKeyword = {
  id: string
  dropdown: string
  use_type?: string
  use_subtype?: string
}

/** Something that a space can be booked for; both fields hold the same text. */
export type BookingActivity = { dropdown: string; id: string }

export type AddonCategory = { id: string; name: string }
