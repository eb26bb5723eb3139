import { createSubject } from 'app/services/createSubject'

/** Removes the loader for good. */
export const HideAppLoaderSubject$ = createSubject<void>()
