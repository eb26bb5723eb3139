/*
 * Builds the requests for a user's profile, cards, credits, listings, spaces, reviews and
 * referrals. Where a caller needs the body, `parseResponse` puts it through a schema; other calls
 * return the client's response as it is. Profile edits first pass through `profileBody`, which
 * renames the fields and decides which are sent.
 */
import { array, required, object, string } from 'app/basics/schema'
import { settings } from 'app/platform/settings/settings'
import { apiClients } from 'app/services/server/apiClients'
import { parseResponse } from 'app/services/server/parseResponse'
import { path } from 'app/services/server/path'
import {
  creditBalance,
  experience,
  ownerListing,
  newPaymentCard,
  paymentCard,
  pendingReview,
  profile,
  referral,
  referralList,
  space,
} from './profile'

type PushPermissions = {
  marketing_alerts: boolean
  marketing_inspire: boolean
  transactional: boolean
}

/**
 * Every field is optional, so a caller can send the token, the permissions or both.
 */
type PushBody = {
  type?: string
  push_subscription_id?: string | null
  push_onesignal_id?: string | null
  push_permissions?: PushPermissions
}

export type ProfileChanges = {
  firstName?: string
  lastName?: string
  /** The URL of a photo that is already uploaded. */
  imageURL?: string | null
  phoneNumber?: string | null
  phoneCountryCode?: string | null
  phoneCountry?: string | null
  profession?: string | null
  organization?: string | null
  rwgToken?: { token: string; expiration: string | number } | null
}

/**
 * Omits empty values, except the profession and the organization, which the user may have cleared. The server accepts
 * no name of one letter.
 */
function profileBody({ firstName = '', lastName = '', rwgToken, ...changes }: ProfileChanges) {
  // The `Record` type makes the compiler demand an entry here for each field added to
  // `ProfileChanges`. Undefined values vanish when the body becomes JSON. `||` therefore omits an
  // empty text, while `??` lets it through: a `profession` of '' is sent and clears the stored
  // one, but null is omitted.
  const fields: Record<keyof ProfileChanges, object> = {
    firstName: { first_name: firstName.length > 1 ? firstName : undefined },
    lastName: { last_name: lastName.length > 1 ? lastName : undefined },
    imageURL: { avatar_url: changes.imageURL || undefined },
    phoneNumber: { phone: changes.phoneNumber || undefined },
    phoneCountry: { phone_country: changes.phoneCountry || undefined },
    phoneCountryCode: { phone_country_code: changes.phoneCountryCode || undefined },
    profession: { profession: changes.profession ?? undefined },
    organization: { organization: changes.organization ?? undefined },
    rwgToken: {
      gmaps_booking: rwgToken ? { rwg_token: rwgToken.token, exp: rwgToken.expiration } : undefined,
    },
  }
  // Merges the small objects into one flat body: `{ firstName: 'Ann', lastName: 'B', profession:
  // '' }` is sent as `first_name` "Ann" and an empty `profession`, without `last_name`.
  return Object.assign({}, ...Object.values(fields)) as object
}

/**
 * The result must end with a slash, because the referral link appends "claim/" directly.
 */
function getClaimBaseUrl() {
  if (settings.APP_ENVIRONMENT === 'ALPHA') return settings.ALPHA_URL
  return settings.BASE_WWW_URL || settings.BETA_URL
}

/**
 * The anonymous client serves only the reading of a profile without a login; the other requests
 * here use the authorized one.
 */
const { corvantiaAnonymousApi, corvantiaAuthApi: api } = apiClients

type Review = {
  review_id: string
  review_text: string
  stars: number
  would_you_book_again: boolean
}

/** The requests for profiles. They report no errors; the workers check the status and the body. */
export const profileApi = {
  getProfileApiRequest: (isAuthorized: boolean, ssoId: string) =>
    parseResponse(
      profile,
      (isAuthorized ? api : corvantiaAnonymousApi).get(path`/v1/profiles/${ssoId}`),
    ),
  updatePushTokenApi: (ssoId: string, body: PushBody = {}) =>
    api.put(path`/v1/profiles/${ssoId}`, body),
  postCreditCardApi: (cardToken: string) =>
    parseResponse(newPaymentCard, api.post(path`/v2/payments/users/me/cards/${cardToken}`)),
  // `ssoId` follows a parameter with a default, so callers must pass the first argument too, if
  // only as undefined.
  getProfileCreditsApi: (fromReferrals = false, ssoId: string) =>
    parseResponse(
      creditBalance,
      api.get(
        path`/v1/profiles/${ssoId}/credit` +
          (fromReferrals ? '?creation_source=GUEST_REFERRAL_FEE' : ''),
      ),
    ),
  // A response without `data` gives an empty list, so callers can loop over the cards without a
  // check.
  getProfileCreditCardsApi: () =>
    parseResponse(object({ data: array(paymentCard, []) }), api.get('/v2/payments/users/me/cards')),
  updateProfileApi: (changes: ProfileChanges) =>
    parseResponse(
      object({ profile: required(profile) }),
      api.put('/v1/profiles/me', profileBody(changes)),
    ),
  getTransactStateApi: (ssoId: string) =>
    parseResponse(
      object({ missing: array(string()) }),
      api.get(path`/v1/profiles/${ssoId}/status/transact`),
    ),
  /** `method` is the contact to verify, such as "phone". */
  verifyProfileApi: (method: string) =>
    parseResponse(
      object({ errorId: string() }, {}),
      api.get(path`/v1/profiles/me/${method}/verify`),
    ),
  // The name of the body's field depends on the method: "phone" sends the code as
  // `phone_verification_code`.
  verifyProfileCodeApi: ({ method, code }: { method: string; code: string }) =>
    api.put(path`/v1/profiles/me/${method}/verify`, { [`${method}_verification_code`]: code }),
  getProfileListingsApi: (ssoId: string) =>
    parseResponse(
      object({ listings: array(ownerListing, []) }),
      api.get(path`/v1/listings/owner/${ssoId}?full=true&no_deactivated=true`),
    ),
  getProfileReferralsApi: (ssoId: string) =>
    parseResponse(
      referralList,
      api.get(path`/v1/entitlements?created_by_sso_id=${ssoId}&class=GUEST_REFERRAL`),
    ),
  // Returns the link at once as a text; unlike its neighbours it sends no request.
  getReferralLinkFromEntitlementApi: (entitlement: { external_id: string }) =>
    `${getClaimBaseUrl()}claim/${entitlement.external_id}`,
  getReferralDetailFromIDApi: (externalId: string) =>
    parseResponse(
      referral,
      api.get(path`/v1/entitlements/external_id/${externalId}/guest_referral`),
    ),
  // Sends only the language and bypasses `profileBody`, whose fields don't include it.
  setProfilePreferredLanguage: (preferred_locale: string) =>
    api.put('/v1/profiles/me', { preferred_locale }),
  // Asks for at most 400 spaces and reads no further pages, so a longer list would be cut off
  // there.
  getProfileSpacesApi: (ssoId: string, full = true) =>
    parseResponse(
      object({ spaces: array(space, []) }),
      api.get(
        path`/v1/spaces/owner/${ssoId}` +
          `?${full ? 'full=true' : ''}&no_deactivated=true&limit=400&include_completion_percentage=true`,
      ),
    ),
  getProfileIncompleteFaqSpace: (ssoId: string) =>
    api.get(path`v1/spaces/owner/${ssoId}/incompleteFaq`),
  getProfileReviewsApi: (reviewType: string, ssoId: string) =>
    parseResponse(
      array(pendingReview, []),
      api.get(path`/v1/reviews/${reviewType}/${ssoId}/current`),
    ),
  // The one text fills both `review_text` and `review_text_private`.
  submitReviewApi: ({ review_id, review_text, stars, would_you_book_again }: Review) =>
    api.put(path`/v1/reviews/${review_id}`, {
      review_text,
      stars,
      would_you_book_again,
      review_text_private: review_text,
    }),
  skipReviewApi: (reviewId: string) => api.put(path`/v1/reviews/${reviewId}/skip`),
  // Naming `profileApi` inside its own definition works because the function body runs only when
  // called, after the constant is set.
  getProfileTermsStatus: () => profileApi.getProfileExperienceStatus('terms'),
  getProfileExperienceStatus: (name: string) =>
    parseResponse(
      object({ data: array(experience, []) }),
      api.get(path`/v1/profiles/me/experience/?name=${name}`),
    ),
  // The id goes into both the URL and the body; `payload` is passed on unchecked as
  // `complete_exp`.
  setProfileExperienceStatus: ({ id, payload }: { id: string; payload: unknown }) =>
    api.put(path`/v1/profiles/me/experience/${id}`, { _id: id, complete_exp: payload }),
  deleteAccountApi: ({ ssoId }: { ssoId: string }) =>
    api.put(path`v1/profiles/${ssoId}/delete-request`),
}
