import { createSubject } from 'app/basics/createSubject'

/** Nothing or true: signed in. Otherwise the name of the method that the e-mail belongs to. */
export const LoginSubject$ = createSubject<{ error?: string } | true | void>()
