import { useEffect, useRef, useState, type ComponentType } from 'react'
import { reportFailure } from 'app/analytics/reportFailure'
import type { Subject } from 'app/basics/createSubject'
import { ScreenLoader } from 'app/components/layout/ScreenLoader'
import { showErrorToast } from 'app/components/toasts/showErrorToast'

type Props<T> = {
  /** The event stream that the sheet listens to. */
  subject: Subject<T>
  /** Loads the sheet's module. A browser may first have to fetch it. */
  load: () => ComponentType | Promise<ComponentType>
}

/** Mounts an app-wide sheet on the first event of its stream, and then replays that event to it. */
export function MountOnFirstEvent<T>({ subject, load }: Props<T>) {
  const [Sheet, setSheet] = useState<ComponentType>()
  const [isLoading, setIsLoading] = useState(false)
  const missed = useRef<T[]>([])

  // The sheet's own effects run before this one, so it has already subscribed.
  useEffect(() => {
    if (Sheet) {
      for (const message of missed.current) subject.next(message)
      missed.current = []
      return
    }
    return subject.subscribe(async (message) => {
      missed.current.push(message)
      try {
        const sheet = load()
        if (sheet instanceof Promise) setIsLoading(true)
        const loaded = sheet instanceof Promise ? await sheet : sheet
        setSheet(() => loaded)
      } catch (error) {
        missed.current = []
        showErrorToast(reportFailure('MountOnFirstEvent', error))
      }
      setIsLoading(false)
    })
  }, [Sheet, subject, load])

  if (Sheet) return <Sheet />
  return isLoading && <ScreenLoader />
}
