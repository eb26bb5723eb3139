import { createSubject } from 'app/services/state/createSubject'

/** Tells that a survey may now concern the user, because the experiments know more of them. */
export const SurveySubject$ = createSubject<string>()
