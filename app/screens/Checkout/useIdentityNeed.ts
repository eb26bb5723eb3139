/*
 * Sends the question through the store and takes the answer from a shared subject, or a failure
 * from the store's error. Other screens may listen to the same sources, so a ref remembers whether
 * this one has asked, and the first answer or failure uses it up.
 */
import { useNavigation } from '@react-navigation/native'
import { useEffect, useRef } from 'react'
import { useDispatch } from 'react-redux'
import { NotifyUser } from 'app/components/toasts/NotifyUser'
import { localized } from 'app/i18n/localized'
import { updateGuestNeedsVerificationRequest } from 'app/screens/NewBooking/bookingDetailsSlice'
import {
  selectBookingDetailsError,
  selectIsIdentityLoading,
} from 'app/screens/NewBooking/newBookingSelectors'
import { useSubject } from 'app/services/state/useSubject'
import { useUnchangingHandler } from 'app/services/state/useUnchangingHandler'
import { useAppSelector } from 'app/session/useAppSelector'
import { IdentityVerificationSubject$ } from './IdentityVerificationSubject'

/** Finds out whether guests have to prove who they are before they go on from the screen that asks. */
export function useIdentityNeed(onAnswer: (isNeeded: boolean) => void) {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const isAsking = useAppSelector(selectIsIdentityLoading)
  const error = useAppSelector(selectBookingDetailsError)
  const isAwaited = useRef(false)

  /** An answer is for the screen that has asked, while the guest is still there. */
  function takeAnswer() {
    const isOwn = isAwaited.current && navigation.isFocused()
    // Cleared even when the screen isn't focused, so an answer that came too late isn't waited for
    // after the guest returns.
    isAwaited.current = false
    return isOwn
  }

  useSubject(IdentityVerificationSubject$, ({ guestNeedsVerification }) => {
    if (takeAnswer()) onAnswer(guestNeedsVerification)
  })
  const tellFailure = useUnchangingHandler((failure: string) => {
    // The order matters: an empty error must not reach takeAnswer, or clearing the error would use
    // up the wait.
    if (failure && takeAnswer()) {
      NotifyUser(localized('common.exceptions.something_went_wrong'), 'danger')
    }
  })
  useEffect(() => tellFailure(error), [error, tellFailure])

  return {
    isAsking,
    askIdentityNeed(isOffer?: boolean) {
      // Set before the dispatch, so even an immediate answer finds it.
      isAwaited.current = true
      dispatch(updateGuestNeedsVerificationRequest(isOffer))
    },
  }
}
