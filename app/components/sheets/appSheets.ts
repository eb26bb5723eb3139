import type { ReactNode } from 'react'
import { createSubject } from 'app/basics/createSubject'

export type AppSheetContent<Options> = { component: ReactNode; options: Options }

export type AppSheetMessage<Options> =
  | ({ action: 'open' } & AppSheetContent<Options>)
  | { action: 'close'; then?: () => void }

/** Opens and closes an app-wide sheet, above every screen. Screens and workers can call it. */
export function createAppSheet<Options extends object>() {
  const subject = createSubject<AppSheetMessage<Options>>()
  return {
    subject,
    open: (component: ReactNode, options = {} as Options) =>
      subject.next({ action: 'open', component, options }),
    /** `then` runs when the sheet has closed. Navigate or open another sheet there. */
    close: (then?: () => void) => subject.next({ action: 'close', then }),
  }
}

/** Closes the app-wide sheets before a deep link opens another screen. */
export const CloseAppSheetsSubject$ = createSubject<void>()
