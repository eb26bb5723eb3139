import { createSubject } from 'app/basics/createSubject'

/** Emits the id (`useStepId`) of the screen that can go on: its code was accepted, or can be confirmed later. */
export const StepDoneSubject$ = createSubject<string>()
