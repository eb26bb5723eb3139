import { paymentMethodDetails } from 'app/records/prices/bookingInformation'
import { addOn } from 'app/services/listings/addOnsConverter'
import { apiClients } from 'app/services/server/apiClients'
import { path } from 'app/services/server/path'
import { shapedAnswer } from 'app/services/server/shapedAnswer'
import { flag, list, number, record, type Shape, type Shaped } from 'app/services/values/shape'
import { bookingContract, contractsOfQuote, pendingContracts } from './bookingContract'
import { contractSnapshot, paymentChanges } from './contractSnapshot'
import { paymentRecord } from './payments'

const api = apiClients.corvantiaAuthApi

/** The moment of the call, in milliseconds or as a date text: each address takes one of the two. */
type Timestamp = number | string

const at = (timestamp: Timestamp) => ({ params: { timestamp: String(timestamp) } })

const unread: Shape<unknown> = (value) => value ?? null

const post = <T>(address: string, timestamp: Timestamp, body: object, answer: Shape<T>) =>
  shapedAnswer(answer, api.post(address, body, at(timestamp)))

/** Sends what becomes of a booking's contract. */
const decide =
  <T = unknown>(decision: string, answer = unread as Shape<T>) =>
  (id: string, timestamp: Timestamp, body: object) =>
    post(path`/v1/contracts/${id}/` + decision, timestamp, body, answer)

/** The same where the body comes before the moment. */
const decideWith =
  <T = unknown>(decision: string, answer = unread as Shape<T>) =>
  (id: string, body: object, timestamp: Timestamp) =>
    post(path`/v1/contracts/${id}/` + decision, timestamp, body, answer)

const cancelQuote = record({
  contracts: list(bookingContract),
  payment_changes: paymentChanges,
  incentive_credit_eligible: flag(),
})

export type CancelQuoteAnswer = Shaped<typeof cancelQuote>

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

export type OfferAnswer = Shaped<typeof offerAnswer>

const balance = record({ outstanding_balance: number() })
const payments = record({ objects: list(paymentRecord, []) })
const inventory = record({ inventory: list(addOn, []) })

/** Everything that becomes of a booking's contracts once the booking exists. */
export const contractsApi = {
  acceptBookingContractApi: decide('request/guest/accept'),
  declineBookingContractApi: decide('request/guest/decline'),
  withdrawBookingContractApi: decideWith('request/guest/withdraw'),

  acceptBookingUpdateContractApi: decide('update/guest/accept'),
  declineBookingUpdateContractApi: decide('update/guest/decline'),
  withdrawUpdateContractApi: decideWith('update/guest/withdraw'),
  getUpdateBookingPricingApi: decideWith('update/guest/quote', updateQuote),
  guestUpdateBookingApi: decide('update/guest', updateAnswer),
  updateFailedPaymentMethod: decide('update/guest/settle_balance', updateAnswer),

  cancelBookingContractApi: (id: string, side: string, body: object, timestamp: Timestamp) =>
    post(path`/v1/contracts/${id}/${side}/cancel`, timestamp, body, unread),
  guestCancelQuoteApi: decideWith('guest/cancel/quote', cancelQuote),

  getContractSnapshot: (id: string, timestamp: Timestamp) =>
    shapedAnswer(
      contractSnapshot,
      api.get(path`/v1/contracts/${id}/current_and_previous`, at(timestamp)),
    ),
  getOutstandingBalance: (id: string, timestamp: Timestamp) =>
    shapedAnswer(balance, api.get(path`/v1/contracts/${id}`, at(timestamp))),
  getPaymentHistory: (id: string, userId: string) =>
    shapedAnswer(
      payments,
      api.get('/v2/payments', { params: { booking_id: id, type: 'payment', sso_id: userId } }),
    ),
  updateScheduledPaymentMethod: (id: string, timestamp: Timestamp, body: object) =>
    api.put(path`/v2/payments/bookings/${id}/payments/scheduled/card`, body, at(timestamp)),

  acceptCustomOfferContractApi: decide('update/host/accept'),
  declineCustomOfferContractApi: decide('update/host/decline'),
  withdrawOfferContractApi: decideWith('update/host/withdraw'),
  getCustomOfferQuoteApi: decide('update/host/quote', offerAnswer),
  sendCustomOfferApi: decide('update/host', offerAnswer),

  acceptInviteToBookOfferContractApi: decide('offer/accept'),
  declineInviteToBookOfferContractApi: decide('offer/decline'),
  withdrawInviteToBookContractApi: decideWith('offer/withdraw'),
  // These two make the booking's contract, so no id leads to it yet.
  getInviteToBookQuoteApi: (_id: string, timestamp: Timestamp, body: object) =>
    post('/v1/contracts/offer/quote', timestamp, body, offerAnswer),
  sendInviteToBookOfferApi: (_id: string, timestamp: Timestamp, body: object) =>
    post('/v1/contracts/offer', timestamp, body, offerAnswer),
  updateGuestBillingForOfferReview: (id: string) =>
    api.post(path`/v1/contracts/${id}/offer/update_guest_billing`),
  getOfferPaymentOptions: (body: object, timestamp: Timestamp) =>
    post('/v1/contracts/payment/method/calc', timestamp, body, paymentOptions),

  createAddonApi: (timestamp: Timestamp, body: object) =>
    post('/v1/inventory/item', timestamp, body, addOn),
  updateAddonApi: (itemId: string, timestamp: Timestamp, body: object) =>
    post(path`/v1/inventory/item/${itemId}`, timestamp, body, addOn),
  getAllAddOnsApi: (timestamp: Timestamp, spaceId: string) =>
    shapedAnswer(
      inventory,
      api.get(path`/v1/inventory/space/${spaceId}/items/active`, at(timestamp)),
    ),
}
