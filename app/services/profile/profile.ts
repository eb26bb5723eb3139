import { boolean, array, required, number, object, string, type Infer } from 'app/basics/schema'
import { parkingInfo } from 'app/services/listings/parkingInfo'
import { storedProductionDetails } from 'app/services/listings/productionDetails'

/** A user's record, as the server returns it. */
export const profile = object({
  SSOid: required(string()),
  first_name: string(),
  last_name: string(),
  email: string(),
  email_verified: boolean(),
  /** The national number, without the calling code. */
  phone: string(),
  phone_formatted: string(),
  phone_verified: boolean(),
  phone_country: string(),
  /** Digits only, without "+". */
  phone_country_code: string(),
  is_host: boolean(),
  avatar_id: string(),
  avatar_url: string(),
  profession: string(),
  organization: string(),
  preferred_locale: string(),
  /** Absent for a user who never saved them. */
  push_permissions: object({
    marketing_alerts: boolean(),
    marketing_inspire: boolean(),
    transactional: boolean(),
  }),
  guest_review_count: number(),
  date_created: string(),
  /** Only in the response with the user's own profile. */
  intercom_hmac: string(),
})

export type Profile = Infer<typeof profile>

/** The three push settings of the profile; null if the server has stored none. */
export type PushPermissions = {
  alerts: boolean | null
  inspire: boolean | null
  transactional: boolean | null
}

const cardFields = {
  id: required(string()),
  brand: string(),
  last4: string(),
  exp_month: number(),
  exp_year: number(),
  customer: string(),
  /** The picture of a card without a brand. */
  base64: string(),
}

/** A saved payment card, as the payment service describes it. */
export const paymentCard = object(cardFields)

/** A card that has just been saved. Its bank may require a confirmation by the user. */
export const newPaymentCard = object({
  ...cardFields,
  client_action_required: boolean(),
  client_action_client_secret: string(),
  address_country: string(),
  address_zip: string(),
})

export type NewPaymentCard = Infer<typeof newPaymentCard>

export type PaymentCard = Infer<typeof paymentCard>

/** The error of the payment service for a declined card. */
export const cardError = object({ error: object({ code: string(), decline_code: string() }) })

export type CardError = Infer<typeof cardError>

/** One of the user's spaces, which holds listings. */
export const space = object({
  _id: required(string()),
  title: string(),
  venue_name: string(),
  street: string(),
  city: string(),
  state: string(),
  zip: string(),
  country: string(),
  sqft: number(),
  sqm: number(),
  cancellation_policy: object({ id: string() }),
  surveillance_info: object({ has_surveillance: boolean(), description: string() }),
  parking_info: parkingInfo,
  wifi_instructions: string(),
  getting_there: string(),
  production_details: object(storedProductionDetails),
})

export type Space = Infer<typeof space>

/** Something that is asked or shown once: terms to accept, or the notice of a new feature. */
export const experience = object({
  _id: required(string()),
  metadata: object({ change_log: string('') }, {}),
})

const reviewer = object({
  name: object({ first: string(), last: string() }),
  avatar_id: string(),
})

/** A review that the user still owes. */
export const pendingReview = object({
  _id: required(string()),
  booking_id: string(),
  reviewer_type: string(),
  allowed_to_skip: boolean(),
  times_skipped: number(),
  guest: reviewer,
  host: reviewer,
  listing: object({ page_title: string() }),
  use_type: string(),
  booking: object({
    dts_start: string(),
    /** The zone is that of the space. */
    start: object({ timezone: object({ id: string() }) }),
  }),
})

export type PendingReview = Infer<typeof pendingReview>

export const referral = object({ external_id: string(), created_by_sso_id: string() }, {})

/** A referral found by its code, with the profile of the person who made it. */
export type ReferralDetail = Infer<typeof referral> & { profile?: Profile }

/** What a user can pass on to invite friends. */
const entitlement = object({
  external_id: required(string()),
  actions: array(object({ type: string(), value: number() }), []),
})

export const referralList = object({ entitlements: array(entitlement, []) })

export type ReferralList = Infer<typeof referralList>

export const ownerListing = object({
  _id: required(string()),
  title: string(''),
  status: string(),
  /** The URLs are for lists that show the photo as it is. */
  images: array(object({ external_id: string(), url: string(), urlSmall: string() }), []),
  price: object({ hourly: number(), currency: string() }),
  prices: array(object({ value: number(), currency: string() }), []),
  /** Only venues at a flat rate have a total. */
  detailed_pricing: object({ total: number() }),
  is_instant_book_active: boolean(),
  space_review_count: number(),
  space_review_stars: number(),
  use_type: string(),
  parentSpaceId: string(),
})

export type OwnerListing = Infer<typeof ownerListing>

export const creditBalance = object({
  balance: number(),
  /** Only for credits from referrals. */
  count: number(),
  total_amount_issued: number(),
})

export type CreditBalance = Infer<typeof creditBalance>
