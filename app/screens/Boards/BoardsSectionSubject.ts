import { createSubject } from 'app/basics/createSubject'

/** Tells the home screen that the boards, or the listings on them, have changed. */
export const BoardsSectionSubject$ = createSubject<void>()
