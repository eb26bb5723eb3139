import { useState } from 'react'
import type { IdentitySession } from 'app/records/bookingInProgress/identitySession'
import {
  selectCanTryIdentity,
  selectIsPolling,
  selectPollingIdentitySession,
} from 'app/records/bookingInProgress/newBookingSelectors'
import { VERIFIED } from 'app/screens/NewBooking/identityChecks'
import { useAppSelector } from 'app/session/useAppSelector'

/** The state of the identity check, derived from the last session. */
export function useIdentityVerification(listingId: string) {
  const canTryIdentity = useAppSelector((state) => selectCanTryIdentity(state, listingId))
  const isPolling = useAppSelector((state) => selectIsPolling(state, listingId))
  const session = useAppSelector((state) => selectPollingIdentitySession(state, listingId))
  /** The failed session after which the guest has retried. Its error is no longer shown. */
  const [pastFailure, setPastFailure] = useState<IdentitySession | null>(null)

  const isSuccessful = session?.verification_status === VERIFIED
  const hasFailed = !!session && !isSuccessful
  return {
    isPolling,
    isSuccessful,
    showVerifyButton: canTryIdentity && !isSuccessful && (!hasFailed || session.retry === true),
    failureCode: hasFailed && session !== pastFailure ? session.failure_code || 'unknown' : '',
    resetFailureCode: () => setPastFailure(session),
  }
}
