import { createSubject } from 'app/services/state/createSubject'

export const IdentityVerificationSubject$ = createSubject<{
  listingId: string
  guestNeedsVerification: boolean
  /** Another attempt is allowed. */
  canTryIdentity: boolean
}>()
