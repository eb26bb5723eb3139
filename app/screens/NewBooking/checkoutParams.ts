export type CheckoutParams = {
  /** A change of a booking saves new cards; any other booking takes them from the payment sheet. */
  AccountPaymentsCreditsScreen: { fromBooking?: boolean; fromUpdate?: boolean } | undefined
  /** The host's offer for the booking is priced anew for the saved address. */
  BillingFormScreen: { offeredBookingId?: string } | undefined
}
