/*
 * Sends the checkout's questions about a contract to the server: what it costs, whether the guest
 * must be verified, and which event rules apply. The first two are posts through the authenticated
 * client and hand back its response as it is, while the last is a plain request that unwraps the
 * answer itself.
 */
import { settings } from 'app/platform/settings/settings'
import type { BookingSchedule } from 'app/i18n/timeUtils'
import type { SpaceRentalBooking } from 'app/screens/ManageBooking/bookingContract'
import type { BookingInformation } from 'app/screens/NewBooking/bookingInformation'
import { apiClients } from 'app/services/server/apiClients'
import { Endpoints } from 'app/services/server/endpoints'
import { getRequest } from 'app/services/server/request'
import type { ContractItem } from './bookingPayloads'

const api = apiClients.corvantiaAuthApi

/**
 * `sales_tax_disable` can only be true or left out; the type has no room for false.
 */
type QuoteBody = {
  items: ContractItem[]
  guest_sso_id: string
  host_sso_id: string
  type: 'REQUEST'
  guest_payment_cv_credit_amount: number
  sales_tax_disable?: true
}

type VerificationBody = {
  sso_id: string
  listing_id: string
  alcohol_consumed: boolean
  activity: string
  schedule: BookingSchedule[]
  booking: SpaceRentalBooking
}

/**
 * Each level is optional, so a reader has to choose its own defaults. This `data` lies inside the
 * body, so callers go through the response's `data` first and then this one.
 */
type VerificationAnswer = {
  data?: { guest_needs_verification?: boolean; metadata?: { retry?: boolean } }
}

export const bookingContractsApi = {
  getBookingPricingApi: (body: QuoteBody) =>
    api.post<BookingInformation>('/v1/contracts/request/guest/quote', body),
  getGuestNeedsVerification: (body: VerificationBody) =>
    api.post<VerificationAnswer>('/v1/verification/listing', body),
}

/** The rules for events in spaces of a kind, in the language of a locale. */
export async function fetchSocialEventsPolicyRequest(spaceType: string, locale: string) {
  const { data } = await getRequest<{ social_events_policy?: string[] }>({
    endpoint: Endpoints.SocialEventsPolicy,
    params: { locale },
    query: { space_type: spaceType },
    options: { authToken: settings.CV_BAKED_AUTH || null },
  })
  // An answer without rules becomes an empty list, so callers can go through it without a check. A
  // failed request still throws.
  return data.social_events_policy ?? []
}
