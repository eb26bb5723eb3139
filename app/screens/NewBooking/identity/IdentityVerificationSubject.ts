import { createSubject } from 'app/services/state/createSubject'

export const IdentityVerificationSubject$ = createSubject<{
  listingId: string
  guestNeedsVerification: boolean
}>()
