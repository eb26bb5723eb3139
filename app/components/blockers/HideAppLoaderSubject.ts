import { createSubject } from 'app/basics/createSubject'

/** Removes the loader for good. */
export const HideAppLoaderSubject$ = createSubject<void>()
