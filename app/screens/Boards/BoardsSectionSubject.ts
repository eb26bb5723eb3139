import { createSubject } from 'app/basics/createSubject'

/** Notifies the home screen and the list of boards that boards, or the listings on them, have changed. */
export const BoardsSectionSubject$ = createSubject<void>()
