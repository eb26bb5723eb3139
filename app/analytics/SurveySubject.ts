import { createSubject } from 'app/basics/createSubject'

/** Tells that a survey may now concern the user, because the experiments know more of them. */
export const SurveySubject$ = createSubject<string>()
