import { useEffect, useRef, useState, type ReactNode } from 'react'
import type { Subject } from 'app/basics/createSubject'

type Props<T> = {
  /** What the sheet listens to. */
  subject: Subject<T>
  /** Draws the sheet; a function, so that the sheet's file is read as late. */
  children: () => ReactNode
}

/** A sheet of the whole app that is drawn when it is first sent something, and then hears that. */
export function MountOnFirstEvent<T>({ subject, children }: Props<T>) {
  const [isDrawn, setIsDrawn] = useState(false)
  const missed = useRef<T[]>([])

  // The sheet's own effects run before this one, so it listens by then.
  useEffect(() => {
    if (isDrawn) {
      for (const message of missed.current) subject.next(message)
      missed.current = []
      return
    }
    return subject.subscribe((message) => {
      missed.current.push(message)
      setIsDrawn(true)
    })
  }, [isDrawn, subject])

  return isDrawn && children()
}
