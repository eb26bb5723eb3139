import { useEffect } from 'react'
import type { Subject } from './createSubject'
import { useUnchangingHandler } from './useUnchangingHandler'

/** Listens while the component is mounted; the listener may change at every drawing. */
export function useSubject<T>(subject: Subject<T>, listener: (value: T) => void) {
  const listen = useUnchangingHandler(listener)
  useEffect(() => subject.subscribe(listen), [subject, listen])
}
