/*
 * Holds the requests that quote and create a booking, follow the bank's authorisation of a
 * payment, and ask whether the guest has to be verified. Each response passes through
 * `parseResponse` with a schema. The sagas in `bookingAuthWorkers` call the two GET requests
 * repeatedly, which is why these are marked as polled.
 */
import { boolean, number, object, string } from 'app/basics/schema'
import type { BookingTerms } from 'app/records/bookingInProgress/bookingDetailsSlice'
import type { ContractItem } from 'app/records/bookings/bookingPayloads'
import { bookingQuote } from 'app/records/prices/bookingInformation'
import { apiClients } from 'app/services/server/apiClients'
import { parseResponse } from 'app/services/server/parseResponse'
import { path } from 'app/services/server/path'

const api = apiClients.corvantiaAuthApi

type QuoteBody = {
  items: ContractItem[]
  guest_sso_id: string
  host_sso_id: string
  type: 'REQUEST'
  guest_payment_cv_credit_amount: number
  sales_tax_disable?: true
}

type VerificationBody = BookingTerms & { sso_id: string }

const verification = object({
  data: object({ guest_needs_verification: boolean(), metadata: object({ retry: boolean() }) }),
})

/**
 * The body of a quote without the tax switch, plus what is needed to charge the guest.
 */
type BookingRequestBody = Omit<QuoteBody, 'sales_tax_disable'> & {
  /** Identifies the device to the fraud check. */
  fc_token: string
  /** The guest pays the first part now. */
  split_payment_checkout: boolean
  /** Absent if nothing is due now, such as when credits cover the price. */
  payment_intent_id?: string
}

/** An empty response leaves the payment undecided. */
const pendingAuthorisations = object({ count: number(), client_action_required: boolean() }, {})

/**
 * `confirmPayment` takes a missing or false `client_action_required` as confirmed. If it is true
 * but there is no secret, the payment counts as unconfirmed.
 */
const clientAction = object(
  { client_action_required: boolean(), client_action_client_secret: string() },
  {},
)

export const bookingContractsApi = {
  createBookingApi: (body: BookingRequestBody) =>
    parseResponse(bookingQuote, api.post('/v1/contracts/request/guest', body)),
  checkForPendingCCAuth: (controlId: string) =>
    parseResponse(
      pendingAuthorisations,
      api.get(path`/v1/contracts/${controlId}/count/pending/auth`, { isPolled: true }),
    ),
  getBookingClientActionData: (controlId: string) =>
    parseResponse(
      clientAction,
      api.get(path`/v2/payments/bookings/${controlId}/payments/client_action_data`, {
        isPolled: true,
      }),
    ),
  // Read with the same schema as the created booking, so a quote and a booking have prices of one
  // shape.
  getBookingPricingApi: (body: QuoteBody) =>
    parseResponse(bookingQuote, api.post('/v1/contracts/request/guest/quote', body)),
  getGuestNeedsVerification: (body: VerificationBody) =>
    parseResponse(verification, api.post('/v1/verification/listing', body)),
}
