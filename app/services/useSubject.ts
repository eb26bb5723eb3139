import { useEffect, useRef } from 'react'
import type { Subject } from './createSubject'

/** Listens while the component is mounted; the listener may change at every drawing. */
export function useSubject<T>(subject: Subject<T>, listener: (value: T) => void) {
  const latest = useRef(listener)
  useEffect(() => {
    latest.current = listener
  })
  useEffect(() => subject.subscribe((value) => latest.current(value)), [subject])
}
