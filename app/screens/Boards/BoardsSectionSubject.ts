import { createSubject } from 'app/services/state/createSubject'

/** Tells the home screen that listings were saved to boards, or removed from them. */
export const BoardsSectionSubject$ = createSubject<void>()
