import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef } from 'react'
import type { Subject } from 'app/basics/createSubject'
import { useSubject } from 'app/basics/useSubject'

/** Listens as `useSubject` does. What comes while another screen lies above is heard at the return. */
export function useSubjectWhileFocused<T>(subject: Subject<T>, listener: (value: T) => void) {
  const isFocused = useIsFocused()
  const waiting = useRef<T[]>([])
  const hearWaiting = useEffectEvent(() => waiting.current.splice(0).forEach(listener))

  useSubject(subject, (value) => {
    if (isFocused) listener(value)
    else waiting.current.push(value)
  })
  useEffect(() => {
    if (isFocused) hearWaiting()
  }, [isFocused])
}
