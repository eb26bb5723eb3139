import { createSubject } from 'app/services/state/createSubject'

/** Removes the loader for good. */
export const HideAppLoaderSubject$ = createSubject<void>()
