import { flag, list, number, record, type Schema, type Infer } from 'app/basics/schema'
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

/** The server wants the moment of each call: of some in milliseconds, of others as a text. */
const at = (moment: number | string) => ({ params: { timestamp: String(moment) } })
const inMs = () => at(Date.now())
const asText = () => at(plainDateText())

const unread: Schema<unknown> = (value) => value ?? null

const post = <T>(address: string, body: object, answer: Schema<T>, moment = inMs) =>
  parseResponse(answer, api.post(address, body, moment()))

/** Sends something to a booking's contract. */
const toContract =
  <T = unknown>(decision: string, moment: typeof inMs, answer = unread as Schema<T>) =>
  (id: string, body: object) =>
    post(path`/v1/contracts/${id}/` + decision, body, answer, moment)

const cancelQuote = record({
  contracts: list(bookingContract),
  payment_changes: paymentChanges,
  incentive_credit_eligible: flag(),
})

export type CancelQuoteResponse = Infer<typeof cancelQuote>

const paymentOptions = record({ guest_payment_method_details: paymentMethodDetails })

const updateQuote = record({
  pending: pendingContracts,
  remaining_sp_payment_required: flag(),
  guest_payment_method_details: paymentMethodDetails,
})

const updateAnswer = record({ pending: pendingContracts })

const offerAnswer = record({
  ...contractsOfQuote,
  pending: pendingContracts,
  contracts: list(bookingContract),
})

export type OfferResponse = Infer<typeof offerAnswer>

const balance = record({ outstanding_balance: number() })
const payments = record({ objects: list(paymentRecord, []) })
const inventory = record({ inventory: list(addOn, []) })

/** Everything that becomes of a booking's contracts once the booking exists. */
export const contractsApi = {
  acceptBookingContractApi: toContract('request/guest/accept', asText),
  declineBookingContractApi: toContract('request/guest/decline', asText),
  withdrawBookingContractApi: toContract('request/guest/withdraw', inMs),

  acceptBookingUpdateContractApi: toContract('update/guest/accept', asText),
  declineBookingUpdateContractApi: toContract('update/guest/decline', asText),
  withdrawUpdateContractApi: toContract('update/guest/withdraw', inMs),
  getUpdateBookingPricingApi: toContract('update/guest/quote', inMs, updateQuote),
  guestUpdateBookingApi: toContract('update/guest', asText, updateAnswer),
  updateFailedPaymentMethod: toContract('update/guest/settle_balance', asText, updateAnswer),

  cancelBookingContractApi: (id: string, side: string, body: object) =>
    post(path`/v1/contracts/${id}/${side}/cancel`, body, unread),
  guestCancelQuoteApi: toContract('guest/cancel/quote', inMs, cancelQuote),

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
  updateScheduledPaymentMethod: (id: string, body: object) =>
    api.put(path`/v2/payments/bookings/${id}/payments/scheduled/card`, body, asText()),

  acceptCustomOfferContractApi: toContract('update/host/accept', asText),
  declineCustomOfferContractApi: toContract('update/host/decline', asText),
  withdrawOfferContractApi: toContract('update/host/withdraw', inMs),
  getCustomOfferQuoteApi: toContract('update/host/quote', inMs, offerAnswer),
  sendCustomOfferApi: toContract('update/host', inMs, offerAnswer),

  acceptInviteToBookOfferContractApi: toContract('offer/accept', asText),
  declineInviteToBookOfferContractApi: toContract('offer/decline', asText),
  withdrawInviteToBookContractApi: toContract('offer/withdraw', inMs),
  // These two make the booking's contract, so no id leads to it yet.
  getInviteToBookQuoteApi: (_id: string, body: object) =>
    post('/v1/contracts/offer/quote', body, offerAnswer),
  sendInviteToBookOfferApi: (_id: string, body: object) =>
    post('/v1/contracts/offer', body, offerAnswer),
  updateGuestBillingForOfferReview: (id: string) =>
    api.post(path`/v1/contracts/${id}/offer/update_guest_billing`),
  getOfferPaymentOptions: (body: object) =>
    post('/v1/contracts/payment/method/calc', body, paymentOptions),

  createAddonApi: (body: object) => post('/v1/inventory/item', body, addOn),
  updateAddonApi: (itemId: string, body: object) =>
    post(path`/v1/inventory/item/${itemId}`, body, addOn),
  getAllAddOnsApi: (spaceId: string) =>
    parseResponse(inventory, api.get(path`/v1/inventory/space/${spaceId}/items/active`, inMs())),
}
