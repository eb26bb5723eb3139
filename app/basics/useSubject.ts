import { useEffect } from 'react'
import type { Subject } from './createSubject'
import { useStableCallback } from './useStableCallback'

/** Listens while the component is mounted; the listener may change with every render. */
export function useSubject<T>(subject: Subject<T>, listener: (value: T) => void) {
  const listen = useStableCallback(listener)
  useEffect(() => subject.subscribe(listen), [subject, listen])
}
