import type { ReactNode } from 'react'
import { createSubject } from 'app/basics/createSubject'

export type AppSheetContent<Options> = { component: ReactNode; options: Options }

export type AppSheetMessage<Options> =
  | ({ action: 'open' } & AppSheetContent<Options>)
  | { action: 'close'; then?: () => void }

/** How a sheet that lies above every screen is filled and closed, from screens and workers alike. */
export function createAppSheet<Options extends object>() {
  const subject = createSubject<AppSheetMessage<Options>>()
  return {
    subject,
    open: (component: ReactNode, options = {} as Options) =>
      subject.next({ action: 'open', component, options }),
    /** `then` runs when the sheet is out of sight: the moment to navigate or to open another one. */
    close: (then?: () => void) => subject.next({ action: 'close', then }),
  }
}

/** Closes the sheets that lie above every screen, before something from outside opens another one. */
export const LeaveAppSheetsSubject$ = createSubject<void>()
