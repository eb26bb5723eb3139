import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef } from 'react'
import type { Subject } from 'app/basics/createSubject'
import { useSubject } from 'app/basics/useSubject'

/** Like `useSubject`, but while another screen covers this one, values are buffered until the user returns. */
export function useSubjectWhileFocused<T>(subject: Subject<T>, listener: (value: T) => void) {
  const isFocused = useIsFocused()
  const buffered = useRef<T[]>([])
  const flush = useEffectEvent(() => buffered.current.splice(0).forEach(listener))

  useSubject(subject, (value) => {
    if (isFocused) listener(value)
    else buffered.current.push(value)
  })
  useEffect(() => {
    if (isFocused) flush()
  }, [isFocused])
}
