export type CheckoutParams = {
  /** With `reviewCustomOffer` the host's offer is priced anew for the saved address. */
  BillingFormScreen: { reviewCustomOffer?: boolean } | undefined
  /** `onSuccess` goes on where the guest had to prove who they are. */
  IdentityVerificationScreen: { onSuccess?: () => void } | undefined
}
