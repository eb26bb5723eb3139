/** The two sides of a booking. */
export const BookingIdentifiers = { HOST: 'HOST', GUEST: 'GUEST' } as const

/** The server's states for which the app has screens. Bookings in any other state are managed on a web page. */
const managedStates = {
  Requested: 'REQUESTED',
  Active: 'ACTIVE',
  Cancelled: 'CANCELLED',
  Withdrawn: 'WITHDRAWN',
  Expired: 'EXPIRED',
  Executed: 'EXECUTED',
  Declined: 'DECLINED',
  GuestUpdateRequested: 'GUEST_UPDATE_REQUESTED',
  SettleBalanceRequired: 'SETTLE_BALANCE_REQUIRED',
  HostUpdateRequested: 'HOST_UPDATE_REQUESTED',
  OfferSubmitted: 'OFFER_SUBMITTED',
  OfferWithdrawn: 'OFFER_WITHDRAWN',
  OfferDeclined: 'OFFER_DECLINED',
  OfferExpired: 'OFFER_EXPIRED',
  Inquired: 'INQUIRED',
} as const

export type ManagedState = (typeof managedStates)[keyof typeof managedStates]

export const BookingStatus = {
  ...managedStates,
  // The app's own, which the server never sends: they distinguish what a state means to each side.
  HostCanceled: 'hostCanceled',
  GuestCanceled: 'guestCanceled',
  GuestReview: 'guestReview',
} as const

export type BookingStatus = (typeof BookingStatus)[keyof typeof BookingStatus]

/** Every state of the server that has a text or a colour. */
export const BookingObjectStates = {
  ...managedStates,
  HostUpdateSubmitted: 'HOST_UPDATE_SUBMITTED',
  Settled: 'SETTLED',
  Completed: 'COMPLETED',
  /** A cancellation is pending until it has been reviewed. */
  UnderReview: 'UNDER_REVIEW',
  ReviewNeeded: 'REVIEW_NEEDED',
  GuestClientActionNeeded: 'GUEST_CLIENT_ACTION_NEEDED',
  OfferClosed: 'OFFER_CLOSED',
  Offer: 'OFFER',
  // The guest's card was declined, for the booking or for a later payment.
  NoAuth: 'NO_AUTH',
  OfferNoCapture: 'OFFER_NO_CAPTURE',
  HostUpdateNoAuth: 'HOST_UPDATE_NO_AUTH',
  GuestUpdateNoAuth: 'GUEST_UPDATE_NO_AUTH',
  GuestSettleBalanceNoAuth: 'GUEST_SETTLE_BALANCE_NO_AUTH',
} as const

export type BookingObjectState = (typeof BookingObjectStates)[keyof typeof BookingObjectStates]

/**
 * In these states a booking stands, or has taken place: nobody else can book its hours. A change, a payment or a
 * cancellation may be pending.
 */
const confirmedStates = [
  BookingObjectStates.Active,
  BookingObjectStates.GuestUpdateRequested,
  BookingObjectStates.HostUpdateRequested,
  BookingObjectStates.HostUpdateSubmitted,
  BookingObjectStates.GuestUpdateNoAuth,
  BookingObjectStates.HostUpdateNoAuth,
  BookingObjectStates.SettleBalanceRequired,
  BookingObjectStates.GuestSettleBalanceNoAuth,
  BookingObjectStates.GuestClientActionNeeded,
  BookingObjectStates.UnderReview,
  BookingObjectStates.ReviewNeeded,
  BookingObjectStates.Executed,
  BookingObjectStates.Settled,
  BookingObjectStates.Completed,
] as const

export type ConfirmedState = (typeof confirmedStates)[number]

export const isConfirmedState = (state?: string): state is ConfirmedState =>
  confirmedStates.some((confirmed) => confirmed === state)

/** The bank has refused the last payment, or the guest hasn't confirmed it. Only the guest can do something about it. */
export const unpaidStates: string[] = [
  BookingObjectStates.GuestClientActionNeeded,
  BookingObjectStates.NoAuth,
  BookingObjectStates.OfferNoCapture,
  BookingObjectStates.HostUpdateNoAuth,
  BookingObjectStates.GuestUpdateNoAuth,
  BookingObjectStates.GuestSettleBalanceNoAuth,
]

/** The types of contracts, and of the items of requests: one `Booking`, then one `Item` for each add-on. */
export const ContractTypes = {
  Booking: 'BOOKING',
  Item: 'ITEM',
  Master: 'MASTER',
  SpaceRental: 'SPACE_RENTAL',
} as const
