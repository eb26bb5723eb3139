/*
 * Sends a question about the guest's identity and hands the answer to `onAnswer`. Both the subject
 * that brings answers and the store's error can be seen by several screens at once, so a ref
 * records whether this one is still waiting. Blurring the screen ends the wait, and a late answer
 * is then ignored.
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

/** Finds out whether guests have to prove who they are before they go on from the screen that asks. */
export function useIdentityNeed(listingId: string, onAnswer: (isNeeded: boolean) => void) {
  const dispatch = useDispatch()
  const isFocused = useIsFocused()
  const isAsking = useAppSelector((state) => selectIsIdentityLoading(state, listingId))
  const error = useAppSelector((state) => selectBookingDetailsError(state, listingId))
  const isAwaited = useRef(false)

  // An answer is for the screen that has asked, while the guest is still there.
  useEffect(() => {
    if (!isFocused) isAwaited.current = false
  }, [isFocused])
  // Tells whether an answer was awaited and ends the wait, so a second answer or a later error has
  // no effect.
  function takeAnswer() {
    const isOwn = isAwaited.current
    isAwaited.current = false
    return isOwn
  }

  useSubject(IdentityVerificationSubject$, (answer) => {
    // The order matters: an answer about another listing must not end the wait.
    if (answer.listingId === listingId && takeAnswer()) onAnswer(answer.guestNeedsVerification)
  })
  const handleFailure = useStableCallback((failure: string) => {
    // The check for an empty text comes first, because a cleared error is no answer.
    if (failure && takeAnswer()) showErrorToast()
  })
  useEffect(() => handleFailure(error), [error, handleFailure])

  return {
    isAsking,
    askIdentityNeed(offered?: BookingTerms) {
      // Has to precede the dispatch, or an answer given during it would be missed.
      isAwaited.current = true
      dispatch(updateGuestNeedsVerificationRequest({ listingId, offered }))
    },
  }
}
