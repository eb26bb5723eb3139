/*
 * Asks whether the guest must verify their identity and passes the result to `onResult`. Results
 * come through a shared subject and failures through an error in the store, where other screens
 * can see them too. A ref therefore marks a request of this screen as open, and losing the focus
 * clears it.
 */
import { useIsFocused } from '@react-navigation/native'
import { useEffect, useRef } from 'react'
import { useDispatch } from 'react-redux'
import { useStableCallback } from 'app/basics/useStableCallback'
import { useSubject } from 'app/basics/useSubject'
import { showErrorToast } from 'app/components/toasts/showErrorToast'
import {
  updateGuestNeedsVerificationRequest,
  type BookingTerms,
} from 'app/records/bookingInProgress/bookingDetailsSlice'
import {
  selectBookingDetailsError,
  selectIsIdentityLoading,
} from 'app/records/bookingInProgress/newBookingSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { IdentityVerificationSubject$ } from './identity/IdentityVerificationSubject'

/** Checks whether the guest has to verify their identity before they can continue from this screen. */
export function useIdentityCheck(listingId: string, onResult: (isNeeded: boolean) => void) {
  const dispatch = useDispatch()
  const isFocused = useIsFocused()
  const isChecking = useAppSelector((state) => selectIsIdentityLoading(state, listingId))
  const error = useAppSelector((state) => selectBookingDetailsError(state, listingId))
  const isPending = useRef(false)

  // Only the screen that has sent the request handles its result, and only if it has stayed focused.
  useEffect(() => {
    if (!isFocused) isPending.current = false
  }, [isFocused])
  // Reads and clears the mark in one step, so a request leads to one result or one toast at most.
  function finishRequest() {
    const isOwn = isPending.current
    isPending.current = false
    return isOwn
  }

  useSubject(IdentityVerificationSubject$, (result) => {
    // The listing is compared first, so a result for another one leaves the mark in place.
    if (result.listingId === listingId && finishRequest()) onResult(result.guestNeedsVerification)
  })
  const handleFailure = useStableCallback((failure: string) => {
    // An empty error is skipped before the mark is touched, so resetting the error doesn't end the
    // request.
    if (failure && finishRequest()) showErrorToast()
  })
  useEffect(() => handleFailure(error), [error, handleFailure])

  return {
    isChecking,
    checkIdentityNeeded(offered?: BookingTerms) {
      // Set before the dispatch, so that even an immediate result finds it.
      isPending.current = true
      dispatch(updateGuestNeedsVerificationRequest({ listingId, offered }))
    },
  }
}
