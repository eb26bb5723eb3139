import { useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent, useLayoutEffect } from 'react'
import { GoBack } from 'app/navigation/navigationService'
import { useRunWhileFocused } from 'app/navigation/useRunWhileFocused'
import { showDialog } from 'app/platform/views/dialog'
import { useLeaveOnceMovedOn } from './useLeaveOnceMovedOn'

type Options = {
  bookingId: string
  title: string
  errorText: string
  progress: { isProcessing: boolean; isCompleted: boolean; hasError: boolean }
  /** Forgets the reason when the screen closes. */
  reset: () => void
}

/** What becomes of the screen: it closes after a withdrawal, and stays open after a failure. */
export function useWithdrawScreen({ bookingId, title, errorText, progress, reset }: Options) {
  const navigation = useNavigation()
  const { isProcessing, isCompleted, hasError } = progress
  const leaveOnceMovedOn = useLeaveOnceMovedOn(bookingId, GoBack)
  const onClose = useEffectEvent(reset)

  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title])
  useRunWhileFocused(() => {
    if (isProcessing) return
    if (isCompleted) GoBack()
    else if (hasError) void showDialog(errorText).then(leaveOnceMovedOn)
  }, [isProcessing, isCompleted, hasError])
  useEffect(() => () => onClose(), [])
}
