export type CheckoutParams = {
  /** A change of a booking saves new cards; any other booking takes them from the payment sheet. */
  AccountPaymentsCreditsScreen: { fromBooking?: boolean; fromUpdate?: boolean } | undefined
  /** With `reviewCustomOffer` the host's offer is priced anew for the saved address. */
  BillingFormScreen: { reviewCustomOffer?: boolean } | undefined
}
