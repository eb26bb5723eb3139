import { flag, list, required, number, record, text, type Infer } from 'app/basics/schema'
import { parkingInfo } from 'app/services/listings/parkingInfo'
import { storedProductionDetails } from 'app/services/listings/productionDetails'

/** A user's record, as the server returns it. */
export const profile = record({
  SSOid: required(text()),
  first_name: text(),
  last_name: text(),
  email: text(),
  email_verified: flag(),
  /** The national number, without the calling code. */
  phone: text(),
  phone_formatted: text(),
  phone_verified: flag(),
  phone_country: text(),
  /** Digits only, without "+". */
  phone_country_code: text(),
  is_host: flag(),
  avatar_id: text(),
  avatar_url: text(),
  profession: text(),
  organization: text(),
  preferred_locale: text(),
  /** Absent for a user who never saved them. */
  push_permissions: record({
    marketing_alerts: flag(),
    marketing_inspire: flag(),
    transactional: flag(),
  }),
  guest_review_count: number(),
  date_created: text(),
  /** Only in the response with the user's own profile. */
  intercom_hmac: text(),
})

export type Profile = Infer<typeof profile>

/** The three push settings of the profile; null if the server has stored none. */
export type PushPermissions = {
  alerts: boolean | null
  inspire: boolean | null
  transactional: boolean | null
}

const cardFields = {
  id: required(text()),
  brand: text(),
  last4: text(),
  exp_month: number(),
  exp_year: number(),
  customer: text(),
  /** The picture of a card without a brand. */
  base64: text(),
}

/** A saved payment card, as the payment service describes it. */
export const paymentCard = record(cardFields)

/** A card that has just been saved. Its bank may require a confirmation by the user. */
export const newPaymentCard = record({
  ...cardFields,
  client_action_required: flag(),
  client_action_client_secret: text(),
  address_country: text(),
  address_zip: text(),
})

export type NewPaymentCard = Infer<typeof newPaymentCard>

export type PaymentCard = Infer<typeof paymentCard>

/** The error of the payment service for a declined card. */
export const cardError = record({ error: record({ code: text(), decline_code: text() }) })

export type CardError = Infer<typeof cardError>

/** One of the user's spaces, which holds listings. */
export const space = record({
  _id: required(text()),
  title: text(),
  venue_name: text(),
  street: text(),
  city: text(),
  state: text(),
  zip: text(),
  country: text(),
  sqft: number(),
  sqm: number(),
  cancellation_policy: record({ id: text() }),
  surveillance_info: record({ has_surveillance: flag(), description: text() }),
  parking_info: parkingInfo,
  wifi_instructions: text(),
  getting_there: text(),
  production_details: record(storedProductionDetails),
})

export type Space = Infer<typeof space>

/** Something that is asked or shown once: terms to accept, or the notice of a new feature. */
export const experience = record({
  _id: required(text()),
  metadata: record({ change_log: text('') }, {}),
})

const reviewer = record({
  name: record({ first: text(), last: text() }),
  avatar_id: text(),
})

/** A review that the user still owes. */
export const pendingReview = record({
  _id: required(text()),
  reviewer_type: text(),
  allowed_to_skip: flag(),
  times_skipped: number(),
  guest: reviewer,
  host: reviewer,
  listing: record({ page_title: text() }),
  use_type: text(),
  booking: record({
    dts_start: text(),
    /** The zone is that of the space. */
    start: record({ timezone: record({ id: text() }) }),
  }),
})

export type PendingReview = Infer<typeof pendingReview>

export const referral = record({ external_id: text(), created_by_sso_id: text() }, {})

/** A referral found by its code, with the profile of the person who made it. */
export type ReferralDetail = Infer<typeof referral> & { profile?: Profile }

/** What a user can pass on to invite friends. */
const entitlement = record({
  external_id: required(text()),
  actions: list(record({ type: text(), value: number() }), []),
})

export const referralList = record({ entitlements: list(entitlement, []) })

export type ReferralList = Infer<typeof referralList>

export const ownerListing = record({
  _id: required(text()),
  title: text(''),
  status: text(),
  /** The URLs are for lists that show the photo as it is. */
  images: list(record({ external_id: text(), url: text(), urlSmall: text() }), []),
  price: record({ hourly: number(), currency: text() }),
  prices: list(record({ value: number(), currency: text() }), []),
  is_instant_book_active: flag(),
  space_review_count: number(),
  space_review_stars: number(),
  use_type: text(),
  parentSpaceId: text(),
})

export type OwnerListing = Infer<typeof ownerListing>

export const creditBalance = record({
  balance: number(),
  /** Only for credits from referrals. */
  count: number(),
  total_amount_issued: number(),
})

export type CreditBalance = Infer<typeof creditBalance>
