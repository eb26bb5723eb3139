import { createSubject } from 'app/services/state/createSubject'

/** Tells the form that its board was made. The form's own state is empty again by then. */
export const BoardCreatedSubject$ = createSubject<void>()
