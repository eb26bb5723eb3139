import { createSubject } from 'app/services/state/createSubject'

/** Closes the sheets that lie above every screen, before something from outside opens another one. */
export const LeaveAppSheetsSubject$ = createSubject<void>()
