import { createSubject } from 'app/basics/createSubject'

/** Tells the home screen, and the list of boards, that the boards, or the listings on them, have changed. */
export const BoardsSectionSubject$ = createSubject<void>()
