import { useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react'
import { useStore } from 'react-redux'
import { GoBack } from 'app/navigation/navigationService'
import { showDialog } from 'app/platform/views/dialog'
import {
  selectActiveBookingId,
  selectActiveBookingStatus,
} from 'app/screens/Bookings/bookingsSelectors'
import { useOwnBooking } from 'app/screens/ManageBooking/useOwnBooking'
import type { RootState } from 'app/session/rootState'

type Options = {
  title: string
  errorText: string
  progress: { isProcessing: boolean; isCompleted: boolean; hasError: boolean }
  /** Forgets the reason when the screen closes. */
  reset: () => void
}

/** What becomes of the screen: it closes after a withdrawal, and stays open after a failure. */
export function useWithdrawScreen({ title, errorText, progress, reset }: Options) {
  const navigation = useNavigation()
  const { isProcessing, isCompleted, hasError } = progress
  const { getState } = useStore<RootState>()
  const { bookingId, isHeld } = useOwnBooking()
  const [status] = useState(selectActiveBookingStatus(getState()))

  /** The other side may have answered first, so that nothing is left to withdraw. */
  function closeIfAnswered() {
    const state = getState()
    const isOwn = selectActiveBookingId(state) === bookingId
    if (isOwn && selectActiveBookingStatus(state) !== status) GoBack()
  }
  const onFailure = useEffectEvent(() => void showDialog(errorText).then(closeIfAnswered))
  const onClose = useEffectEvent(reset)

  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title])
  useEffect(() => {
    if (isProcessing) return
    if (isCompleted) GoBack()
    if (hasError) onFailure()
  }, [isProcessing, isCompleted, hasError])
  useEffect(() => () => onClose(), [])
  return { isHeld }
}
