/** The two sides of a booking. */
export const BookingIdentifiers = { HOST: 'HOST', GUEST: 'GUEST' } as const

/**
 * The states for which the app has screens of its own. Bookings in any other state are managed on a
 * web page.
 */
export const BookingStatus = {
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
  // The server never sends these three: they tell apart what a state means to each side.
  HostCanceled: 'hostCanceled',
  GuestCanceled: 'guestCanceled',
  GuestReview: 'guestReview',
} as const

/** Every state of the server that has a text or a colour. */
export const BookingObjectStates = {
  HostUpdateSubmitted: 'HOST_UPDATE_SUBMITTED',
  Executed: 'EXECUTED',
  Settled: 'SETTLED',
  Completed: 'COMPLETED',
  /** A cancellation waits for its review. */
  UnderReview: 'UNDER_REVIEW',
  Active: 'ACTIVE',
  ReviewNeeded: 'REVIEW_NEEDED',
  GuestClientActionNeeded: 'GUEST_CLIENT_ACTION_NEEDED',
  OfferSubmitted: 'OFFER_SUBMITTED',
  OfferClosed: 'OFFER_CLOSED',
  OfferDeclined: 'OFFER_DECLINED',
  OfferExpired: 'OFFER_EXPIRED',
  OfferWithdrawn: 'OFFER_WITHDRAWN',
  Offer: 'OFFER',
  // The guest's card was refused, for the booking and for what may follow it.
  NoAuth: 'NO_AUTH',
  OfferNoCapture: 'OFFER_NO_CAPTURE',
  HostUpdateNoAuth: 'HOST_UPDATE_NO_AUTH',
  GuestUpdateNoAuth: 'GUEST_UPDATE_NO_AUTH',
  GuestSettleBalanceNoAuth: 'GUEST_SETTLE_BALANCE_NO_AUTH',
  GuestUpdateRequested: 'GUEST_UPDATE_REQUESTED',
  HostUpdateRequested: 'HOST_UPDATE_REQUESTED',
  Inquired: 'INQUIRED',
  Requested: 'REQUESTED',
  Expired: 'EXPIRED',
  Cancelled: 'CANCELLED',
  Declined: 'DECLINED',
  Withdrawn: 'WITHDRAWN',
  SettleBalanceRequired: 'SETTLE_BALANCE_REQUIRED',
} as const

/** What a contract is about. Requests send one of the first, then one of the second an add-on. */
export const ContractTypes = {
  Booking: 'BOOKING',
  Item: 'ITEM',
  Master: 'MASTER',
  SpaceRental: 'SPACE_RENTAL',
} as const
