import { createSubject } from 'app/basics/createSubject'

/** Undefined or true: signed in. Otherwise `error` names the sign-in method of the e-mail address. */
export const LoginSubject$ = createSubject<{ error?: string } | true | void>()
