/*
 * Builds the HTTP requests that read and change booking contracts, payments, offers and add-ons,
 * and gathers them in one object. Most entries come from `postToContract`, which fixes an action,
 * a timestamp format and a schema, and returns a function that needs only the contract id and the
 * body. That function goes through `post`, which stamps the request and hands the answer to
 * `parseResponse` with the schema. The remaining entries have another path, method or set of
 * parameters and are written out. No state is kept here between calls.
 */
import { boolean, array, number, object, type Schema, type Infer } from 'app/basics/schema'
import { plainDateText } from 'app/i18n/plainDateText'
import { paymentMethodDetails } from 'app/records/prices/bookingInformation'
import { addOn } from 'app/services/listings/addOnsConverter'
import { apiClients } from 'app/services/server/apiClients'
import { parseResponse } from 'app/services/server/parseResponse'
import { path } from 'app/services/server/path'
import { bookingContract, contractsOfQuote, pendingContracts } from './bookingContract'
import { contractSnapshot, paymentChanges } from './contractSnapshot'
import { paymentRecord } from './payments'

const api = apiClients.corvantiaAuthApi

/** The server requires a timestamp with each request: for some in milliseconds, for others as a text. */
const at = (moment: number | string) => ({ params: { timestamp: String(moment) } })
/**
 * Both are functions, so the time is read when a request is sent. A value computed here would give
 * every request the moment at which the module was loaded. At 1700000000000 ms this yields `{
 * params: { timestamp: '1700000000000' } }`.
 */
const inMs = () => at(Date.now())
const asText = () => at(plainDateText())

/**
 * For answers whose content isn't checked. A missing body becomes null, while 0, false and an
 * empty text pass through unchanged.
 */
const unparsed: Schema<unknown> = (value) => value ?? null

/**
 * Callers that name no `moment` send milliseconds, so an endpoint that expects the text format has
 * to pass `asText`.
 */
const post = <T>(address: string, body: object, schema: Schema<T>, moment = inMs) =>
  parseResponse(schema, api.post(address, body, moment()))

/** Creates a request function that posts to the contract of a booking. */
const postToContract =
  <T = unknown>(action: string, moment: typeof inMs, schema = unparsed as Schema<T>) =>
  (id: string, body: object) =>
    post(path`/v1/contracts/${id}/` + action, body, schema, moment)

const cancelQuote = object({
  contracts: array(bookingContract),
  payment_changes: paymentChanges,
  incentive_credit_eligible: boolean(),
})

export type CancelQuoteResponse = Infer<typeof cancelQuote>

const paymentOptions = object({ guest_payment_method_details: paymentMethodDetails })

/**
 * Only the quote for a change has the payment fields. Sending the change or settling the balance
 * is parsed with `updateResponse`, which reads just the pending contracts.
 */
const updateQuote = object({
  pending: pendingContracts,
  remaining_sp_payment_required: boolean(),
  guest_payment_method_details: paymentMethodDetails,
})

const updateResponse = object({ pending: pendingContracts })

/**
 * The order matters: `pending` and `contracts` come after the spread, so they win over fields of
 * the same name in `contractsOfQuote`.
 */
const offerResponse = object({
  ...contractsOfQuote,
  pending: pendingContracts,
  contracts: array(bookingContract),
})

export type OfferResponse = Infer<typeof offerResponse>

const balance = object({ outstanding_balance: number() })
const payments = object({ objects: array(paymentRecord, []) })
const inventory = object({ inventory: array(addOn, []) })

/** The requests about the contracts and payments of existing bookings, about offers and about add-ons. */
export const contractsApi = {
  acceptBookingContractApi: postToContract('request/guest/accept', asText),
  declineBookingContractApi: postToContract('request/guest/decline', asText),
  withdrawBookingContractApi: postToContract('request/guest/withdraw', inMs),

  acceptBookingUpdateContractApi: postToContract('update/guest/accept', asText),
  declineBookingUpdateContractApi: postToContract('update/guest/decline', asText),
  withdrawUpdateContractApi: postToContract('update/guest/withdraw', inMs),
  getUpdateBookingPricingApi: postToContract('update/guest/quote', inMs, updateQuote),
  guestUpdateBookingApi: postToContract('update/guest', asText, updateResponse),
  updateFailedPaymentMethod: postToContract('update/guest/settle_balance', asText, updateResponse),

  // The side is a part of the path here, so one function serves both. The quote below is fixed to
  // the guest's path.
  cancelBookingContractApi: (id: string, side: string, body: object) =>
    post(path`/v1/contracts/${id}/${side}/cancel`, body, unparsed),
  guestCancelQuoteApi: postToContract('guest/cancel/quote', inMs, cancelQuote),

  getContractSnapshot: (id: string) =>
    parseResponse(
      contractSnapshot,
      api.get(path`/v1/contracts/${id}/current_and_previous`, asText()),
    ),
  getOutstandingBalance: (id: string) =>
    parseResponse(balance, api.get(path`/v1/contracts/${id}`, asText())),
  getPaymentHistory: (id: string, userId: string) =>
    parseResponse(
      payments,
      api.get('/v2/payments', { params: { booking_id: id, type: 'payment', sso_id: userId } }),
    ),
  // This returns the result of `api.put` as it is, without `parseResponse`, so callers get no
  // parsed data from it.
  updateScheduledPaymentMethod: (id: string, body: object) =>
    api.put(path`/v2/payments/bookings/${id}/payments/scheduled/card`, body, asText()),

  acceptCustomOfferContractApi: postToContract('update/host/accept', asText),
  declineCustomOfferContractApi: postToContract('update/host/decline', asText),
  withdrawOfferContractApi: postToContract('update/host/withdraw', inMs),
  getCustomOfferQuoteApi: postToContract('update/host/quote', inMs, offerResponse),
  sendCustomOfferApi: postToContract('update/host', inMs, offerResponse),

  acceptInviteToBookOfferContractApi: postToContract('offer/accept', asText),
  declineInviteToBookOfferContractApi: postToContract('offer/decline', asText),
  withdrawInviteToBookContractApi: postToContract('offer/withdraw', inMs),
  // These two create the contract, so there is no id for the path yet.
  getInviteToBookQuoteApi: (_id: string, body: object) =>
    post('/v1/contracts/offer/quote', body, offerResponse),
  // The id is taken and ignored, which keeps the parameters the same as those of
  // `sendCustomOfferApi`: a caller can use either one with `(id, body)`.
  sendInviteToBookOfferApi: (_id: string, body: object) =>
    post('/v1/contracts/offer', body, offerResponse),
  updateGuestBillingForOfferReview: (id: string) =>
    api.post(path`/v1/contracts/${id}/offer/update_guest_billing`),
  getOfferPaymentOptions: (body: object) =>
    post('/v1/contracts/payment/method/calc', body, paymentOptions),

  createAddonApi: (body: object) => post('/v1/inventory/item', body, addOn),
  // Creating and updating both post and are parsed as one `addOn`; only the item id in the path
  // tells them apart.
  updateAddonApi: (itemId: string, body: object) =>
    post(path`/v1/inventory/item/${itemId}`, body, addOn),
  getAllAddOnsApi: (spaceId: string) =>
    parseResponse(inventory, api.get(path`/v1/inventory/space/${spaceId}/items/active`, inMs())),
}
