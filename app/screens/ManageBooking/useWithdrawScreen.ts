import { useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent, useLayoutEffect } from 'react'
import { GoBack } from 'app/navigation/navigationService'
import { useRunWhileFocused } from 'app/navigation/useRunWhileFocused'
import { useTellRefusal } from './useTellRefusal'

type Options = {
  bookingId: string
  title: string
  errorText: string
  progress: { isCompleted: boolean; hasError: boolean }
  /** Forgets the reason when the screen closes. */
  reset: () => void
}

/** What becomes of the screen: it closes after a withdrawal, and stays open after a failure. */
export function useWithdrawScreen({ bookingId, title, errorText, progress, reset }: Options) {
  const navigation = useNavigation()
  const { isCompleted, hasError } = progress
  const tellRefusal = useTellRefusal(bookingId, GoBack)
  const onFailure = useEffectEvent(() => tellRefusal(errorText))
  const onClose = useEffectEvent(reset)

  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title])
  useRunWhileFocused(() => {
    if (isCompleted) GoBack()
  }, [isCompleted])
  useEffect(() => {
    if (hasError) void onFailure()
  }, [hasError])
  useEffect(() => () => onClose(), [])
}
