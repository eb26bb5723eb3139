import { useEffect, useRef, useState, type ReactNode } from 'react'
import type { Subject } from 'app/basics/createSubject'

type Props<T> = {
  /** The event stream that the sheet listens to. */
  subject: Subject<T>
  /** Renders the sheet. A function, so that the sheet's module is not loaded earlier either. */
  children: () => ReactNode
}

/** Mounts an app-wide sheet on the first event of its stream, and then replays that event to it. */
export function MountOnFirstEvent<T>({ subject, children }: Props<T>) {
  const [isMounted, setIsMounted] = useState(false)
  const missed = useRef<T[]>([])

  // The sheet's own effects run before this one, so it has already subscribed.
  useEffect(() => {
    if (isMounted) {
      for (const message of missed.current) subject.next(message)
      missed.current = []
      return
    }
    return subject.subscribe((message) => {
      missed.current.push(message)
      setIsMounted(true)
    })
  }, [isMounted, subject])

  return isMounted && children()
}
