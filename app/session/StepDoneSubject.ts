import { createSubject } from 'app/services/state/createSubject'

/** Tells a screen, by the id of its step, that its change of the account is done. */
export const StepDoneSubject$ = createSubject<string>()
