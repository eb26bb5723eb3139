/** The flows that may wait for the bank to authorise a card. */
export const BookingAuthType = {
  customOffer: 'customOffer',
  guestUpdate: 'guestUpdate',
  bookingRequest: 'bookingRequest',
} as const

export type BookingAuthKind = (typeof BookingAuthType)[keyof typeof BookingAuthType]
