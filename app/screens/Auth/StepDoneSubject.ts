import { createSubject } from 'app/basics/createSubject'

/** Tells a screen, by the id of its step, that its code was taken, or can wait. */
export const StepDoneSubject$ = createSubject<string>()
