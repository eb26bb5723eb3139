/** A user's record, kept as the server sends it. */
export type Profile = {
  SSOid: string
  first_name?: string
  last_name?: string
  email?: string
  email_verified?: boolean
  /** The national number, without the calling code. */
  phone?: string
  phone_formatted?: string
  phone_verified?: boolean
  phone_country?: string
  /** Digits only, without "+". */
  phone_country_code?: string
  is_host?: boolean
  avatar_id?: string
  avatar_url?: string
  profession?: string
  organization?: string
  preferred_locale?: string | null
  /** Absent for a user who never saved them. */
  push_permissions?: {
    marketing_alerts?: boolean
    marketing_inspire?: boolean
    transactional?: boolean
  }
  guest_review_count?: number
  date_created?: string
  /** Only in the answer of the own profile's address. */
  intercom_hmac?: string
}

/** The profile's three push settings; null where the server holds none. */
export type PushPermissions = {
  alerts: boolean | null
  inspire: boolean | null
  transactional: boolean | null
}

/** A saved payment card, as the payment service describes it. */
export type PaymentCard = {
  id: string
  brand?: string
  last4?: string
  exp_month?: number
  exp_year?: number
  customer?: string
  /** The picture of a card without a brand. */
  base64?: string
}

/** One of the user's spaces, which holds listings. */
export type Space = {
  _id: string
  title?: string
  venue_name?: string
  street?: string
  city?: string
  state?: string
  zip?: string
  country?: string
  sqft?: number
  sqm?: number
  cancellation_policy?: { id?: string }
  surveillance_info?: { has_surveillance?: boolean; description?: string }
  parking_info?: { is_available?: boolean; types?: string[]; description?: string }
  wifi_instructions?: string
  getting_there?: string
  completion_percentage?: number
  production_details?: Record<string, unknown>
}

type Reviewer = { name?: { first?: string; last?: string }; avatar_id?: string }

/** A review that the user still owes. */
export type PendingReview = {
  _id: string
  reviewer_type?: string
  allowed_to_skip?: boolean
  times_skipped?: number
  guest?: Reviewer
  host?: Reviewer
  listing?: { page_title?: string }
  use_type?: string
  booking?: { dts_start?: string }
}

/** A referral found by its code, with the profile of the person who made it. */
export type ReferralDetail = {
  external_id?: string
  created_by_sso_id?: string
  profile?: Profile
}

export type ReferralList = { entitlements?: { external_id: string }[] }

export type OwnerListing = { _id: string } & Record<string, unknown>

export type Credits = { balance?: number } & Record<string, unknown>
