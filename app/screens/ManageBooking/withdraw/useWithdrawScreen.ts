import { useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent, useLayoutEffect } from 'react'
import { GoBack } from 'app/navigation/navigationService'
import { showDialog } from 'app/platform/views/dialog'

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
  const onFailure = useEffectEvent(() => void showDialog(errorText))
  const onClose = useEffectEvent(reset)

  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title])
  useEffect(() => {
    if (isProcessing) return
    if (isCompleted) GoBack()
    if (hasError) onFailure()
  }, [isProcessing, isCompleted, hasError])
  useEffect(() => () => onClose(), [])
}
