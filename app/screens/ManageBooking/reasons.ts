// These are values for the server: they are English for all users.

/** Why a guest withdraws a request or a change, or a host an offer or a change. */
export const WithdrawReasons = {
  AnotherSpace: 'I found another space',
  EventCancelled: 'My event is cancelled',
  DatesChanging: 'My dates are changing',
  ExpensiveSpace: 'This space is too expensive',
  AnotherUpdate: 'I need to make another update',
  /** The user's own text is sent instead. */
  Other: 'Other',
  NeedsRevision: 'I need to revise this update',
  NotAFit: 'My space is no longer fit for this activity',
  OfferNeedsRevision: 'I need to revise this offer',
} as const

export const HostCancelReasons = {
  IncorrectListingType: 'The guest booked the incorrect listing type',
  BookingViolatesRules: 'The booking violates the rules posted on my listing',
  UnresponsiveGuest: 'The guest is unresponsive',
  SpaceNoAvailable: 'My space is no longer available',
  UnfavorableReviews: 'The guest has several unfavorable reviews',
} as const

export const GuestCancelReasons = {
  AnotherSpace: 'I found another space',
  EventCancelled: 'My event is cancelled',
  IncorrectListing: 'I booked the incorrect listing',
  SpaceNoLonger: 'The space is no longer a fit for my event',
  Other: 'Other',
} as const

/** Whitespace around the text doesn't count. */
export const hasMinLength = (text: string, minLength: number) => text.trim().length >= minLength
