/*
 * Broadcasts, per listing, whether the guest must verify and may try again.
 */
import { createSubject } from 'app/basics/createSubject'

export const IdentityVerificationSubject$ = createSubject<{
  listingId: string
  guestNeedsVerification: boolean
  /** Another attempt is allowed. */
  canTryIdentity: boolean
}>()
