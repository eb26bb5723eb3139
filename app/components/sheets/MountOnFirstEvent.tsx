import { useEffect, useRef, useState, type ComponentType } from 'react'
import { reportFailure } from 'app/analytics/reportFailure'
import type { Subject } from 'app/basics/createSubject'
import { showErrorToast } from 'app/components/toasts/showErrorToast'

type Props<T> = {
  /** The event stream that the sheet listens to. */
  subject: Subject<T>
  /**
   * Loads the sheet's module. Nothing shows that: a browser fetches the sheets together with the code that opens them.
   * Code of the start that opens one, as a heart does, first waits for the sheet.
   */
  load: () => ComponentType | Promise<ComponentType>
}

/** Mounts an app-wide sheet on the first event of its stream, and then replays that event to it. */
export function MountOnFirstEvent<T>({ subject, load }: Props<T>) {
  const [Sheet, setSheet] = useState<ComponentType>()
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
        const loaded = sheet instanceof Promise ? await sheet : sheet
        setSheet(() => loaded)
      } catch (error) {
        missed.current = []
        showErrorToast(reportFailure('MountOnFirstEvent', error))
      }
    })
  }, [Sheet, subject, load])

  return Sheet && <Sheet />
}
