/*
 * Gathers the HTTP calls on booking contracts, their payments and add-ons in one object. Many
 * entries are made by two small factories that differ just in whether the body or the timestamp
 * comes first. Both go through one post helper, which sends the timestamp as a parameter beside
 * the body. The order of arguments therefore varies from entry to entry and has to be looked up
 * before a call is added or moved.
 */
import type { BookingInformation } from 'app/screens/NewBooking/bookingInformation'
import type { PendingContracts } from 'app/screens/UpdateBooking/updateBookingSlice'
import type { AddOnRecord } from 'app/services/listings/addOnsConverter'
import { apiClients } from 'app/services/server/apiClients'
import { path } from 'app/services/server/path'
import type { BookingContract } from './bookingContract'
import type { ContractSnapshot, PaymentChanges } from './contractSnapshot'
import type { PaymentRecord } from './payments'

const api = apiClients.corvantiaAuthApi

/** The moment of the call, in milliseconds or as a date text: each address takes one of the two. */
type Timestamp = number | string

/**
 * Numbers and date texts both leave as text: 1700000000000 becomes '1700000000000'.
 */
const at = (timestamp: Timestamp) => ({ params: { timestamp: String(timestamp) } })

/**
 * Takes the finished address: decide('update/host') with the id 'abc' leads to
 * /v1/contracts/abc/update/host. An entry that names no Answer gets unknown, so its caller has to
 * narrow the data before reading it.
 */
const post = <Answer = unknown>(address: string, timestamp: Timestamp, body: object) =>
  api.post<Answer>(address, body, at(timestamp))

/** Sends what becomes of a booking's contract. */
const decide =
  <Answer = unknown>(decision: string) =>
  (id: string, timestamp: Timestamp, body: object) =>
    post<Answer>(path`/v1/contracts/${id}/` + decision, timestamp, body)

/** The same where the body comes before the moment. */
const decideWith =
  <Answer = unknown>(decision: string) =>
  (id: string, body: object, timestamp: Timestamp) =>
    post<Answer>(path`/v1/contracts/${id}/` + decision, timestamp, body)

/**
 * Every field is optional, so a reader needs a fallback for each of them.
 */
export type CancelQuoteAnswer = {
  contracts?: BookingContract[]
  payment_changes?: PaymentChanges
  incentive_credit_eligible?: boolean
}

type UpdateQuote = Pick<BookingInformation, 'guest_payment_method_details'> & {
  pending?: PendingContracts
  remaining_sp_payment_required?: boolean
}

type UpdateAnswer = { pending?: PendingContracts }
/**
 * The type lets the pending contracts lie at the top level or under pending, so a reader has to
 * allow for both places.
 */
export type OfferAnswer = PendingContracts & {
  pending?: PendingContracts
  contracts?: BookingContract[]
}

/** Everything that becomes of a booking's contracts once the booking exists. */
export const contractsApi = {
  acceptBookingContractApi: decide('request/guest/accept'),
  declineBookingContractApi: decide('request/guest/decline'),
  withdrawBookingContractApi: decideWith('request/guest/withdraw'),

  acceptBookingUpdateContractApi: decide('update/guest/accept'),
  declineBookingUpdateContractApi: decide('update/guest/decline'),
  withdrawUpdateContractApi: decideWith('update/guest/withdraw'),
  getUpdateBookingPricingApi: decideWith<UpdateQuote>('update/guest/quote'),
  guestUpdateBookingApi: decide<UpdateAnswer | undefined>('update/guest'),
  updateFailedPaymentMethod: decide<UpdateAnswer | undefined>('update/guest/settle_balance'),

  // Written out because the side is part of the address as well as the id: 'abc' and 'guest' give
  // /v1/contracts/abc/guest/cancel. The body comes before the timestamp, as with decideWith.
  cancelBookingContractApi: (id: string, side: string, body: object, timestamp: Timestamp) =>
    post(path`/v1/contracts/${id}/${side}/cancel`, timestamp, body),
  guestCancelQuoteApi: decideWith<CancelQuoteAnswer>('guest/cancel/quote'),

  getContractSnapshot: (id: string, timestamp: Timestamp) =>
    api.get<ContractSnapshot>(path`/v1/contracts/${id}/current_and_previous`, at(timestamp)),
  // The address is that of the contract as a whole; the type narrows the answer to the balance, so
  // reading another field needs a wider Pick.
  getOutstandingBalance: (id: string, timestamp: Timestamp) =>
    api.get<Pick<BookingContract, 'outstanding_balance'>>(path`/v1/contracts/${id}`, at(timestamp)),
  // The one group of calls without a timestamp: the booking, the type and the user go as
  // parameters instead. The list may be missing or null, which callers have to tell from a filled
  // one.
  getPaymentHistory: (id: string, userId: string) =>
    api.get<{ objects?: PaymentRecord[] | null }>('/v2/payments', {
      params: { booking_id: id, type: 'payment', sso_id: userId },
    }),
  // A PUT, so it can't use the post helper and adds the timestamp itself.
  updateScheduledPaymentMethod: (id: string, timestamp: Timestamp, body: object) =>
    api.put<unknown>(
      path`/v2/payments/bookings/${id}/payments/scheduled/card`,
      body,
      at(timestamp),
    ),

  acceptCustomOfferContractApi: decide('update/host/accept'),
  declineCustomOfferContractApi: decide('update/host/decline'),
  withdrawOfferContractApi: decideWith('update/host/withdraw'),
  getCustomOfferQuoteApi: decide<OfferAnswer>('update/host/quote'),
  sendCustomOfferApi: decide<OfferAnswer>('update/host'),

  acceptInviteToBookOfferContractApi: decide('offer/accept'),
  declineInviteToBookOfferContractApi: decide('offer/decline'),
  withdrawInviteToBookContractApi: decideWith('offer/withdraw'),
  // These two make the booking's contract, so no id leads to it yet.
  getInviteToBookQuoteApi: (_id: string, timestamp: Timestamp, body: object) =>
    post<OfferAnswer>('/v1/contracts/offer/quote', timestamp, body),
  // The unused id keeps the same arguments as the entries made by decide, so a caller can hold
  // this one and sendCustomOfferApi in the same variable.
  sendInviteToBookOfferApi: (_id: string, timestamp: Timestamp, body: object) =>
    post<OfferAnswer>('/v1/contracts/offer', timestamp, body),
  getOfferPaymentOptions: (body: object, timestamp: Timestamp) =>
    post<Pick<BookingInformation, 'guest_payment_method_details'>>(
      '/v1/contracts/payment/method/calc',
      timestamp,
      body,
    ),

  // The item doesn't exist yet, so there is no id and the timestamp comes first.
  createAddonApi: (timestamp: Timestamp, body: object) =>
    post<AddOnRecord>('/v1/inventory/item', timestamp, body),
  updateAddonApi: (itemId: string, timestamp: Timestamp, body: object) =>
    post<AddOnRecord>(path`/v1/inventory/item/${itemId}`, timestamp, body),
  // Both arguments may be strings, so swapping them would still compile.
  getAllAddOnsApi: (timestamp: Timestamp, spaceId: string) =>
    api.get<{ inventory?: AddOnRecord[] }>(
      path`/v1/inventory/space/${spaceId}/items/active`,
      at(timestamp),
    ),
}
