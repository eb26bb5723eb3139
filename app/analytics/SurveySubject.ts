import { createSubject } from 'app/basics/createSubject'

/** Signals that a survey may now be due, because the experiments client has new data about the user. */
export const SurveySubject$ = createSubject<string>()
